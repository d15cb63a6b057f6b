import { compact, isEqual } from 'es-toolkit';
import { useSelector } from 'react-redux';
import { selectSelectedCycleId } from '#state/base/selectors.ts';
import { getAllCycleIds } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getMonths12Points, getMonths6Points } from '#state/graphs/selectors.ts';

const sources = {
  /** The given ones. */
  specific: (_state: DmmRootState, given: string[] = []) => given,
  all: getAllCycleIds,
  selected: (state: DmmRootState) => [selectSelectedCycleId(state)],
  '6months': (state: DmmRootState) => compact(getMonths6Points(state).map(({ cycleId }) => cycleId)),
  '12months': (state: DmmRootState) => compact(getMonths12Points(state).map(({ cycleId }) => cycleId)),
};

/** How a list chooses the cycles whose transactions it shows. */
export type CycleType = keyof typeof sources;

/** The same list again as long as it holds the same cycles. */
export const useCycleIds = (cycleType: CycleType, cycleIds?: string[]): string[] =>
  useSelector((state: DmmRootState) => sources[cycleType](state, cycleIds), isEqual);
