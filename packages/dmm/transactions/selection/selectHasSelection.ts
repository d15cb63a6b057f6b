import type { DmmRootState } from '#state/DmmRootState.ts';
import { getSelectedTransactionPrimarySelectionIds, getSelectedTransactions } from '#state/transactions/selectors.ts';

/** At least one transaction is selected, so that the toolbox floats over the list. It waits for all, lest more is changed than it told. */
export const selectHasSelection = (state: DmmRootState): boolean =>
  getSelectedTransactionPrimarySelectionIds(state).length > 0 && !getSelectedTransactions(state).isAwaitingAll;
