import { FilterType } from '../HistoryFilterDate.ts';
import { getChoosableDays, getLast30Days, toPeriod } from './dates.ts';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 11, 10) }));
afterEach(() => jest.useRealTimers());

const day = (date: string) => new Date(date); // as calendars give it: 00:00 UTC
const moment = (...parts: [number, number, number, number?, number?, number?, number?]) => new Date(...parts).toISOString();

test.each([
  ['both days count whole', { from: day('2026-03-03'), to: day('2026-03-05') }, moment(2026, 2, 3), moment(2026, 2, 5, 23, 59, 59, 999)],
  ['a start alone is one day', { from: day('2026-03-03') }, moment(2026, 2, 3), moment(2026, 2, 3, 23, 59, 59, 999)],
])('%s, by the phone’s clock', (_, range, startDate, endDate) => {
  const period = toPeriod(range);
  expect(period).toEqual({ filterType: FilterType.Period, startDate, endDate });
  expect(toPeriod({ from: new Date(period.startDate), to: new Date(period.endDate) })).toEqual(period);
});

test('without a day the last 30 count; the earliest that can be chosen is the 179th before today', () => {
  const last30Days = { filterType: FilterType.Last30Days, startDate: moment(2026, 1, 9), endDate: moment(2026, 2, 11, 23, 59, 59, 999) };
  expect([toPeriod({}), getLast30Days()]).toEqual([last30Days, last30Days]);
  expect(getChoosableDays()).toEqual({ first: day('2025-09-13'), last: day('2026-03-11') });
});
