/*
 * Checks how the shown date and the view move with each action, above all where the new date would
 * not exist.
 */
import type { DatePickerAction, DatePickerState } from '../types.ts';
import { produce } from './produce.ts';

/**
 * Starts in the year view, so a row that ends in 'year' shows that its action left the view alone.
 */
const shown = (date: string): DatePickerState => {
  const [d = '', m = '', y = ''] = date.split('-');
  return { view: 'year', isVisible: true, dateObject: { d, m, y }, instances: [], calendarType: 'single' };
};

// April has no 31st and February 2025 no 29th, so both fall to the first, while the leap year 2028
// keeps the 29th. 30 February and 31 June are refused whole.
test.each<[string, DatePickerAction, string, string]>([
  ['31-03-2024', { type: 'SET_MONTH', payload: '05' }, '31-05-2024', 'day'],
  ['31-03-2024', { type: 'SET_MONTH', payload: '04' }, '01-04-2024', 'day'],
  ['29-02-2024', { type: 'SET_YEAR', payload: '2025' }, '01-02-2025', 'month'],
  ['29-02-2024', { type: 'SET_YEAR', payload: '2028' }, '29-02-2028', 'month'],
  ['10-02-2024', { type: 'SET_DAY', payload: '30' }, '10-02-2024', 'year'],
  ['10-02-2024', { type: 'SET_DATE_OBJECT', payload: { d: '31', m: '06', y: '2024' } }, '10-02-2024', 'year'],
])('from %s, %j shows %s', (date, action, next, view) => {
  const { dateObject, ...state } = produce(shown(date), action);
  expect([`${dateObject.d}-${dateObject.m}-${dateObject.y}`, state.view]).toEqual([next, view]);
});

// The message names the 10th that came in, not the first day that was tried after it.
test('a month that no year has is told in the message', () => {
  expect(() => produce(shown('10-02-2024'), { type: 'SET_MONTH', payload: '13' })).toThrow(
    'produce.SET_MONTH: Provided date is invalid. | Received: 10-13-2024',
  );
});
