import { getCurrentCycleId } from '#state/base/selectors.ts';
import { getContextCycles } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

/** The day of the month on which the current cycle started; absent until it is known. */
export const selectCurrentPayday = (state: DmmRootState): number | undefined => {
  const cycle = getContextCycles(state).data[getCurrentCycleId(state)];
  return cycle && Number(cycle.cycleRenewalDay);
};
