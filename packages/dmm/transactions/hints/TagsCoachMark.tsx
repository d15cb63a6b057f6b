import { Box } from '@component-factory/base';
import { CoachMark } from '@component-factory/components';
import { describeFailure } from '@vantor/core/effects';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { getHasUsedTagsFlag } from '#state/tags/selectors.ts';

/** Introduces tags, until the customer knows them. */
export const TagsCoachMark = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  if (useSelector(getHasUsedTagsFlag)) return null;

  const close = () => {
    dispatch(DMMActions.tags.updateHasUsedTagsFlagLocal(true));
    DMMService.setHasUsedTagsFlag({}).catch((error: unknown) =>
      console.log('Error updating transaction with tags: ', describeFailure(error)),
    );
  };
  return (
    <Box sx={{ ph: 's5' }}>
      <CoachMark
        variant="light"
        width="100%"
        arrowPlacement="bottomEnd"
        title={t('DMM.tags.coachMarkTitle')}
        description={t('DMM.tags.coachMarkDescription')}
        onCloseButtonPress={close}
      />
    </Box>
  );
};
