/*
 * Checks the rules of a selection without drawing anything: what a press makes of a period, when
 * its completion is told, which days and months it marks, and how it is written and read as text.
 * The presets and helpers are called directly, with React's part played by a small function.
 */
import type { CalendarDateString } from '@component-factory/base/dates';
import * as presets from './presets/index.ts';
import type { CalendarMonthKey, CalendarSelection } from './types.ts';
import { compareStateFlags, formatSelection, hasSelection, isInRangeSelection, onChangeHelper } from './utils/index.ts';

/**
 * Runs the updater twice on the same previous selection, as React may do, and keeps the second
 * answer. An updater that remembered its first run would be found out here.
 */
const press = (previous: CalendarSelection, date: CalendarDateString, onComplete?: () => void) => {
  const next = presets.selection.range(date, onComplete);
  return typeof next === 'function' ? [next(previous), next(previous)][1] : next;
};

// 2 April after 10 March shows that days are compared in time: as texts, 02-04-2024 would come
// before 10-03-2024 and begin a new period.
test.each<[string, CalendarSelection, CalendarDateString, CalendarSelection]>([
  ['the first press begins a period', [], '10-03-2024', ['10-03-2024']],
  ['a later day ends it', ['10-03-2024'], '02-04-2024', ['10-03-2024', '02-04-2024']],
  ['an earlier day begins it anew', ['10-03-2024'], '28-02-2024', ['28-02-2024']],
  ['its first day clears it', ['10-03-2024'], '10-03-2024', []],
  ['a day that doesn’t exist begins nothing', ['31-02-2024'], '10-03-2024', ['10-03-2024']],
  ['after a whole period the next begins', ['10-03-2024', '02-04-2024'], '10-03-2024', ['10-03-2024']],
])('%s', (_, previous, date, next) => expect(press(previous, date)).toEqual(next));

// The first press leaves the period open and tells nothing. The second completes it in both runs,
// yet the callback is queued once, as a microtask.
test('completion is told once, after the drawing, though an updater may run twice', async () => {
  const onComplete = jest.fn();
  press([], '10-03-2024', onComplete);
  press(['10-03-2024'], '12-03-2024', onComplete);
  expect(onComplete).not.toHaveBeenCalled();
  // Gives the queued microtask its turn; before this the callback can't have run.
  await Promise.resolve();
  expect(onComplete).toHaveBeenCalledTimes(1);
});

// The period crosses the end of a month, so comparing only the day of the month would fail: 31 and
// 1 both lie between 30 and 2.
test('only the days strictly inside a period are between its ends', () => {
  const marks = presets.stateFn.range(['30-03-2024', '02-04-2024']);
  const days = ['29-03-2024', '30-03-2024', '31-03-2024', '01-04-2024', '02-04-2024'] as const;
  const between = days.filter((date) => marks(date).isBetween);
  expect(between).toEqual(['31-03-2024', '01-04-2024']);
});

// The same single day is half a range but a whole single selection.
test('half a period is written, but is no selection yet', () => {
  expect([formatSelection(['01-03-2024'], 'range'), hasSelection(['01-03-2024'], 'range')]).toEqual(['01-03-2024', false]);
  expect(hasSelection(['01-03-2024'], 'single')).toBe(true);
});

// Undefined stands for no call at all, while an empty selection is a call that clears. In the
// second case the end doesn't exist, so the start is taken alone.
test.each<[string, CalendarSelection | undefined]>([
  ['01-03-2024 – 05-03-2024', ['01-03-2024', '05-03-2024']],
  ['01-03-2024 – 31-02-2024', ['01-03-2024']],
  ['01-03-2', undefined],
  ['', []],
])('typing "%s" selects %j', (text, selection) => {
  const told = jest.fn();
  onChangeHelper('range', told)(text);
  expect(told.mock.calls).toEqual(selection ? [[selection]] : []);
});

// Undefined and false are compared strictly, so they count as a difference; two missing sets of
// flags have none.
test('a missing flag and a false one differ', () => {
  expect([compareStateFlags(), compareStateFlags(undefined, { isSelected: false })]).toEqual([false, true]);
});

// January holds the start. March holds neither end, but its first day lies between 30 January and
// 2 April. May begins after the end and stays untouched.
test('a month in the middle of a period is touched by it', () => {
  const none = { selection: [], rangeTarget: '' } as const;
  const long = { selection: ['30-01-2024', '02-04-2024'], rangeTarget: '' } as const;
  const months: CalendarMonthKey[] = ['01-2024', '03-2024', '05-2024'];
  expect(months.map((month) => isInRangeSelection([month], none, long))).toEqual([true, true, false]);
});
