import { compact } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { IconsKeys } from '#components/icons/IconsKeys.ts';
import { useGetMappingIcons } from '#components/icons/useGetMappingIcons.ts';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import type { DmmTarget } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { useToggleExclusion } from '../useToggleExclusion.ts';
import type { MultipleSelectionCalloutOption } from './MultipleSelectionCalloutOption.ts';

const events = DmmFirebaseActionEventsCreators.movementsList;

interface TransactionActions {
  transaction: DmmTransaction;
  canOpen: (route: DmmTarget[0]) => boolean;
  /** Closes the actions; then a page opens, if one is given. */
  close: (target?: DmmTarget) => void;
}

/** What can be done with a transaction. */
export const useTransactionActions = ({ transaction, canOpen, close }: TransactionActions): MultipleSelectionCalloutOption[] => {
  const { t } = useTranslation();
  const icons = useGetMappingIcons();
  const dispatch = useDispatch();
  const toggleExclusion = useToggleExclusion();
  const { id: transactionId, cycleId, tagIds, nextCycleId, previousCycleId, excludedFromAnalysis } = transaction;

  const openTags = (remove: boolean) =>
    close([DMMPaths.DMM_ADD_TAGS, { transactions: [transaction], goBackToTransactionDetail: false, remove }]);
  return compact([
    canOpen(DMMPaths.DMM_ASSIGN_CATEGORY) && {
      title: t('DMM.transactionsSections.callout.changeCategory'),
      iconSource: icons[IconsKeys.ListO],
      onPress: () => {
        events.changeCategory();
        if (transaction.isPendingCategorizationRequest) return;
        close([DMMPaths.DMM_ASSIGN_CATEGORY, { cycleIds: cycleId ? [cycleId] : undefined, transactionId }]);
      },
    },
    canOpen(DMMPaths.DMM_ADD_TAGS) && {
      title: t('DMM.tags.addTags'),
      iconSource: icons[IconsKeys.TagO],
      onPress: () => {
        events.addTags();
        openTags(false);
      },
    },
    canOpen(DMMPaths.DMM_ADD_TAGS) &&
      Boolean(tagIds?.length) && {
        title: t('DMM.tags.removeTags'),
        iconSource: icons[IconsKeys.RemoveTags],
        onPress: () => {
          events.removeTags();
          openTags(true);
        },
      },
    canOpen(DMMPaths.DMM_CHANGE_TRANSACTION_CYCLE) &&
      Boolean(nextCycleId || previousCycleId) && {
        title: t('DMM.transactionsSections.callout.changeCycle'),
        iconSource: icons[IconsKeys.CalendarClockO],
        onPress: () => {
          events.changeCycle();
          close([DMMPaths.DMM_CHANGE_TRANSACTION_CYCLE, { transaction }]);
        },
      },
    {
      title: t(`DMM.transactionsSections.callout.${excludedFromAnalysis ? 'includeTransaction' : 'excludeTransaction'}`),
      iconSource: icons[excludedFromAnalysis ? IconsKeys.ChartLineSimple : IconsKeys.ChartLineSimpleOff],
      onPress: () => {
        if (excludedFromAnalysis) events.includeTransaction();
        else events.excludeTransaction();
        close();
        toggleExclusion(transaction);
        dispatch(DMMActions.transactions.clearAllSelectedTransactions());
        dispatch(DMMActions.transactions.updateSelectionMode(SelectionBarMode.INACTIVE));
      },
    },
  ]);
};
