import { toPeriodDates } from './toPeriodDates.ts';

const [from, to] = [new Date('2026-03-05'), new Date('2026-03-09')];
const [start, end] = ['2026-03-05T00:00:00.000Z', '2026-03-09T00:00:00.000Z'];

test.each([
  [{ from, to }, start, end],
  [{ from }, start, start],
  [{}, '', ''],
])('%j', (range, startDate, endDate) => {
  expect(toPeriodDates(range)).toEqual({ startDate, endDate });
});
