import { getRefreshingDMM, selectSelectedCycleId } from '#state/base/selectors.ts';
import { getCyclesAggregate } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

/** For sections that wait for the selected cycle's figures without showing them: another cycle doesn't draw them again. */
export const selectAreFiguresLoading = (state: DmmRootState): boolean =>
  getRefreshingDMM(state) || !getCyclesAggregate(state).data[selectSelectedCycleId(state)];
