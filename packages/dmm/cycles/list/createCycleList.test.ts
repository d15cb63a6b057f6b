import { aCycle } from '#testing/stateAfter.ts';
import { createCycleList, type CycleListOptions } from './createCycleList.ts';

const cycleOf = (cycleMonth: number, startDate: string) => ({ ...aCycle(startDate), cycleMonth, startDate });
const january = cycleOf(1, '2024-12-25T00:00:00Z');
const december = cycleOf(12, '2024-11-25T00:00:00Z');
const november = cycleOf(11, '2024-10-25T00:00:00Z');
const lastJanuary = cycleOf(1, '2023-12-25T00:00:00Z');
const lastDecember = cycleOf(12, '2023-11-25T00:00:00Z');

const rowsOf = (options: Partial<CycleListOptions>, nextCycle: object = january) => {
  const cycles = [december, lastDecember, november, lastJanuary];
  const contextCycles = { ids: [], data: Object.fromEntries(cycles.map((cycle) => [cycle.cycleId, cycle])) };
  const usual = { showFutureCycles: false, showYears: false, excludeCycles: [] };
  const source = { contextCycles, nextCycle, currentCycleId: december.cycleId, ...usual, ...options };
  return createCycleList(source, { future: 'Next', other: 'Others' }).map(({ type, data }) =>
    typeof data === 'string' ? data : `${data.cycleMonth}${type === 'current-cycle' ? ' now' : ''}`,
  );
};

test.each([
  ['cycles alone', {}, undefined, ['12 now', '11', '1', '12']],
  [
    'a January that starts in December, under the new year',
    { showFutureCycles: true, showYears: true },
    undefined,
    ['Next', '2025', '1', 'Others', '2024', '12 now', '11', '1', '2023', '12'],
  ],
  ['no next cycle until it is known', { showFutureCycles: true }, {}, ['Others', '12 now', '11', '1', '12']],
  [
    'none of the excluded ones',
    { showFutureCycles: true, excludeCycles: [january.cycleId, november.cycleId] },
    undefined,
    ['Others', '12 now', '1', '12'],
  ],
])('%s', (_, options, nextCycle, rows) => {
  expect(rowsOf(options, nextCycle)).toEqual(rows);
});
