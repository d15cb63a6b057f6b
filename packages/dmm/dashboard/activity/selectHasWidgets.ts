import type { DmmRootState } from '#state/DmmRootState.ts';
import { getAvailableWidgets, getUserWidgets } from '#state/widgets/selectors.ts';

/** False when the service's lists didn't come: every customer has widgets, shown or to be added. */
export const selectHasWidgets = (state: DmmRootState): boolean => getUserWidgets(state).length + getAvailableWidgets(state).length > 0;
