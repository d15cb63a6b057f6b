import { Box } from '@component-factory/base';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { FaqsNavigationButton } from './FaqsNavigationButton.tsx';
import { getInitialStateTransactionMock } from './getInitialStateTransactionMock.ts';

const events = DmmFirebaseActionEventsCreators.faqs;
const TEXTS = 'DMM.faqs.faqsNavigationButton';

/** The ways into the tours of the dashboard and of a transaction. */
export const FaqsTours = () => {
  const { t, i18n } = useTranslation();
  const { navigate, canOpen } = useDmmNavigation();
  const openDashboardTour = () => {
    events.wt_gerir();
    navigate(DMMPaths.DMM_DASHBOARD_WALKTHROUGH);
  };
  const openTransactionTour = () => {
    events.wt_movimentos();
    navigate(DMMPaths.DMM_TRANSACTION_DETAIL, { mockedTransaction: getInitialStateTransactionMock(i18n.language) });
  };
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ mh: 's7', gap: 's5' }}>
      {canOpen(DMMPaths.DMM_DASHBOARD_WALKTHROUGH) && (
        <FaqsNavigationButton title={t(`${TEXTS}.1.title`)} description={t(`${TEXTS}.1.description`)} onPress={openDashboardTour} />
      )}
      <FaqsNavigationButton title={t(`${TEXTS}.2.title`)} description={t(`${TEXTS}.2.description`)} onPress={openTransactionTour} />
    </Box>
  );
};
