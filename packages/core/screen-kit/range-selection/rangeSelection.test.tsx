import { applyDateLocale } from '@component-factory/base/dates';
import { inAurelle, inSolenne } from '@component-factory/components/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { rowsQx, rowsTvq } from './CalendarRangeSelection.tsx';
import {
  CalendarRangeSelection,
  type DateRange,
  formatDateToDayMonthYear,
  getCurrentWeek,
  getCyclesBetweenDates,
  getMonthWeekCount,
} from './index.ts';

const march = (day: number) => new Date(Date.UTC(2024, 2, day));

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2024, 2, 13, 12) });
  applyDateLocale('pt-BR');
});
afterEach(() => jest.useRealTimers());

test('days and months', () => {
  expect(formatDateToDayMonthYear(march(5))).toBe('05-03-2024');
  expect(formatDateToDayMonthYear(new Date(2024, 2, 5, 23, 59))).toBe('05-03-2024');
  expect(getCyclesBetweenDates('15-11-2023', '03-02-2024')).toEqual(['01-11-2023', '01-12-2023', '01-01-2024', '01-02-2024']);
  expect(getCyclesBetweenDates('15-03-2024', '01-02-2024')).toEqual([]);
  expect([new Date(2024, 8, 9), new Date(2021, 1, 9), march(9)].map(getMonthWeekCount)).toEqual([6, 4, 5]);
  expect(getCurrentWeek()).toBe(3);
  jest.setSystemTime(new Date(2024, 3, 1)); // a Monday
  expect(getCurrentWeek()).toBe(1);
});

test.each([
  ['first', rowsTvq, { 472: 9, 471: 8, 280: 5, 279: 4, 90: 3, 0: 9 }],
  ['second', rowsQx, { 520: 12, 519: 11, 240: 5, 239: 4, 90: 3, 0: 9 }],
])('the %s brand shows as many weeks as there is room for', (_, rowsWithin, expected) => {
  for (const [height, rows] of Object.entries(expected)) expect(rowsWithin(Number(height))).toBe(rows);
});

test.each([
  ['first', inAurelle],
  ['second', inSolenne],
])('in the %s brand two presses make a period, and the next begins another', async (_, wrapper) => {
  const ranges: DateRange[] = [];
  const selection = { from: march(20), to: new Date('soon') };
  await render(
    <CalendarRangeSelection
      minDate={march(1)}
      maxDate={march(31)}
      selection={selection}
      disableDatesFn={(date) => date > march(28)}
      onRangeChange={(range) => ranges.push(range)}
    />,
    { wrapper },
  );
  await act(() => jest.advanceTimersByTimeAsync(1200));
  const press = (day: number) => fireEvent.press(screen.getByText(String(day)));
  for (const day of [8, 15, 29, 12, 12, 10]) await press(day);
  expect(ranges).toEqual([{ from: march(8) }, { from: march(8), to: march(15) }, { from: march(12) }, {}, { from: march(10) }]);
  expect(screen.getByText('Março 2024')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Março 2024' })).toBeNull();
});
