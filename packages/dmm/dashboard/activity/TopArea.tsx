/*
 * Draws the heading of the activity area and, where allowed, the link to the page for choosing
 * widgets. The caller says whether editing makes sense, and navigation says whether the page can
 * be opened; both must agree. The link itself checks the store once more when pressed, because it
 * may be shown while the widget lists are still loading.
 */
import { Box } from '@component-factory/base';
import { Link, Typography } from '@component-factory/components';
import { createLook, useModalContext } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { selectHasWidgets } from './selectHasWidgets.ts';

interface TopAreaProps {
  /** Offers to choose the widgets. */
  displayEdit: boolean;
}

const EditLink = () => {
  const { t } = useTranslation();
  const { navigate } = useDmmNavigation();
  const { openModalError } = useModalContext();
  const hasWidgets = useSelector(selectHasWidgets);
  const edit = () => {
    // Reported before the check, so a press counts even when it ends in the error.
    DmmFirebaseActionEventsCreators.generalView.edit();
    // With both lists empty there is nothing to choose from, so a generic error opens in place of
    // the page.
    if (hasWidgets) navigate(DMMPaths.DMM_CUSTOM_ACTIVITY);
    else
      openModalError(t('shared.genericError.title'), t('shared.genericError.button'), () => DmmFirebaseScreenEventsCreators.genericError());
  };
  return <Link size="medium" middleContent={t('DMM.dashboard.generalView.activity.edit')} onPress={edit} />;
};

const useTitleAppearance = createLook({ tvq: 'body-200-03', qx: 'subtitle-200-01' } as const);

export const TopArea = ({ displayEdit }: TopAreaProps) => {
  const titleAppearance = useTitleAppearance();
  const { t } = useTranslation();
  const { canOpen } = useDmmNavigation();
  return (
    <Box styles={{ alignItems: 'center', justifyContent: 'space-between' }} sx={{ mh: 's6', mt: 's8', mb: 's4' }}>
      <Typography accessibilityRole="header" appearance={titleAppearance}>
        {t('DMM.dashboard.generalView.activity.title')}
      </Typography>
      {displayEdit && canOpen(DMMPaths.DMM_CUSTOM_ACTIVITY) && <EditLink />}
    </Box>
  );
};
