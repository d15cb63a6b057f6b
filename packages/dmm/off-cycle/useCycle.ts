import { useMonthLong } from '@vantor/core/screen-kit';
import { useSelector } from 'react-redux';
import { getContextCycles } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

/** A cycle, and the name of its month as it stands within a sentence. */
export const useCycle = (cycleId: string) => {
  const { toMonthLong } = useMonthLong();
  const cycle = useSelector((state: DmmRootState) => getContextCycles(state).data[cycleId]);
  return { cycle, month: cycle ? toMonthLong(cycle.cycleMonth, true) : '' };
};
