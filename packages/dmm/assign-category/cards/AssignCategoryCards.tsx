/*
 * Chooses between two views of the transactions held in the page's context: one combined card when
 * isMulticard is set, otherwise the slider. The combined card takes its ids from the context, but
 * its loading state and whether it can be pressed come from the store. A press first stores the
 * ids as the secondary selection and then opens the selection page.
 */
import { Box } from '@component-factory/base';
import Animated, { FadeOutUp } from 'react-native-reanimated';
import { useSelector, useStore } from 'react-redux';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { NONE } from '#state/none.ts';
import { getSelectedTransactionPrimarySelectionIds, getTransactionById } from '#state/transactions/selectors.ts';
import { SelectedTransactions } from '#transaction-edit/TransactionOperationBase.tsx';
import { useAssignCategoryContext } from '../AssignCategoryContext.ts';
import { CardSlider } from './CardSlider.tsx';

/** Leads to the selection: to that of the list below the page, or to the one among all that has no category. */
const AssignCategoryMulticard = () => {
  const { dispatch } = useStore();
  const { navigate } = useDmmNavigation();
  // The route may carry no params, and the empty object then leaves both values undefined.
  const { cycleIds, transactionExpanded } = useRouteDMM<typeof DMMPaths.DMM_ASSIGN_CATEGORY>().params ?? {};
  const ids = useAssignCategoryContext((value) => value.transactionsIds) ?? NONE;
  // One pending transaction is enough to show the whole card as loading. An id the store doesn't
  // know counts as not pending.
  const isLoading = useSelector((state: DmmRootState) => ids.some((id) => getTransactionById(state)[id]?.isPendingCategorizationRequest));
  // With a primary selection in the store the card gets no press handler, so choose can't run.
  const isFromList = useSelector(getSelectedTransactionPrimarySelectionIds).length > 0;

  const choose = () => {
    // The copy gives the action an array of its own instead of the one the context holds.
    dispatch(DMMActions.transactions.selectSecondaryTransactions({ transactionIds: [...ids] })); // a refused change has ended the selection
    navigate(DMMPaths.DMM_UNCATEGORIZED_TRANSACTIONS_SELECTION, { cycleIds, transactionExpanded, showResultsHeader: true });
  };
  return (
    <Animated.View exiting={FadeOutUp}>
      <Box styles={{ justifyContent: 'center' }} sx={{ pt: 's7', pb: 's7' }}>
        <SelectedTransactions transactionIds={ids} isLoading={isLoading} onPress={isFromList ? undefined : choose} />
      </Box>
    </Animated.View>
  );
};

/** The transactions that get a category. */
export const AssignCategoryCards = () =>
  useAssignCategoryContext((value) => value.isMulticard) ? <AssignCategoryMulticard /> : <CardSlider />;
