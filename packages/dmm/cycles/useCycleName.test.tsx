import { renderHook } from '@testing-library/react-native';
import { inFlow } from '#testing/inFlow.tsx';
import { aCycle, dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { useCycleName } from './useCycleName.ts';

test('of two cycles with one month, the older has its year', async () => {
  const cycleOf = (cycleMonth: number, startDate: string) => ({ ...aCycle(startDate), cycleMonth, startDate });
  const cycles = [cycleOf(1, '2024-12-25'), cycleOf(12, '2024-11-25'), cycleOf(1, '2023-12-25')] as const;
  const [currentCycle, ...previousCycles] = cycles;
  const state = stateAfter([dashboardLoaded({ contextCycles: { currentCycle, previousCycles } })]);
  const { result } = await renderHook(() => useCycleName(), { wrapper: inFlow({ state }) });
  expect(cycles.map((cycle) => /\d+$/.exec(result.current(cycle))?.[0])).toEqual([undefined, undefined, '2024']);
});
