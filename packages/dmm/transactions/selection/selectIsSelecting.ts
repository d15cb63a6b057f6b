import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getSelectionMode } from '#state/transactions/selectors.ts';

/** The customer is selecting transactions: a press on one selects it. */
export const selectIsSelecting = (state: DmmRootState): boolean => getSelectionMode(state) !== SelectionBarMode.INACTIVE;
