import type { DmmRootState } from '#state/DmmRootState.ts';
import { getSelectedTransactionPrimarySelectionIds } from '#state/transactions/selectors.ts';

/** At least one transaction is selected, so that the toolbox floats over the list. */
export const selectHasSelection = (state: DmmRootState): boolean => getSelectedTransactionPrimarySelectionIds(state).length > 0;
