/*
 * Drives a whole picker through its rendered buttons and through the value its parts receive,
 * against a fake clock. A small stateful owner feeds each chosen selection back in as a prop, so
 * presses, state and reactions run the full circle. The default bounds begin and end in the middle
 * of a month, which sets apart rules that count days from rules that count months.
 */
import { act, fireEvent, render } from '@testing-library/react-native';
import { useState } from 'react';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import type { CalendarSelection } from '#calendar-v3/index.ts';
import { InputField } from '#input-field/index.ts';
import { DatePicker, type DatePickerContextValue, type DatePickerProps } from './index.ts';

// Month 3 is April, so today lies after the default bounds and a picker that opened on today would
// be noticed. The fake timers also let a test step through the delay before the popup goes.
beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 3, 17) }));
afterEach(() => jest.useRealTimers());

const BOUNDS = { min: '15-01-2024', max: '03-03-2024' } as const;

const draw = async (props: Partial<DatePickerProps> = {}) => {
  // Overwritten on each render; after a press, call picker() again instead of keeping its earlier
  // result.
  const latest: { picker?: DatePickerContextValue } = {};
  const Picker = (given: Partial<DatePickerProps>) => {
    const [selection, setSelection] = useState<CalendarSelection>(given.selection ?? []);
    // Given props may replace the bounds and onSelect, but selection stands last: the given one is
    // only the starting value, and the state rules from then on.
    return (
      <DatePicker {...BOUNDS} onSelect={setSelection} {...given} selection={selection}>
        <DatePicker.ContextHook>
          {(picker) => {
            latest.picker = picker;
            return null;
          }}
        </DatePicker.ContextHook>
        <DatePicker.NavigationControl>
          <DatePicker.Calendar />
        </DatePicker.NavigationControl>
      </DatePicker>
    );
  };
  const view = await render(<Picker {...props} />, { wrapper });
  const press = (name: string) => fireEvent.press(view.getByRole('button', { name }));
  const picker = () => {
    if (!latest.picker) throw new Error('The picker was not drawn.');
    return latest.picker;
  };
  return { ...view, press, picker, title: () => picker().currentDate.format('DD-MM-YYYY') };
};

// The rows follow the order of precedence: a given date, held within the bounds, then the start of
// the selection, then the first day.
test.each<[string, Partial<DatePickerProps>, string]>([
  ['the month of its first day', {}, '15-01-2024'],
  ['the selection', { selection: ['10-02-2024'] }, '10-02-2024'],
  ['its first day when the selection is no date', { selection: ['31-02-2024'] }, '15-01-2024'],
  ['it when the given date is none, either', { selection: ['10-02-2024'], currentDate: '31-02-2024' }, '10-02-2024'],
  ['the given date', { currentDate: '20-02-2024' }, '20-02-2024'],
  ['the nearest day to a date out of bounds', { currentDate: '20-02-2025' }, '03-03-2024'],
])('it opens on %s', async (_, props, date) => expect((await draw(props)).title()).toBe(date));

// With the last day gone, 17 April 2024 is not pulled back to 3 March, and a day in 2030 can still
// be chosen.
test('a bound that is no date is none', async () => {
  const { picker, title } = await draw({ max: '31-02-2024', currentDate: '17-04-2024' });
  expect([title(), picker().stateFn('01-03-2030').isDisabled]).toEqual(['17-04-2024', false]);
});

// January, February and March make three months. Two presses lead from 15 January to 15 March,
// which is past the last day but still in an allowed month.
test('the arrows end with the months that have days to choose', async () => {
  const { press, picker } = await draw();
  const allowed = () => [picker().navigation.prev.isAllowed, picker().navigation.next.isAllowed];
  expect([picker().listData.length, allowed()]).toEqual([3, [false, true]]);
  await press('Seguinte');
  await press('Seguinte');
  expect([picker().dateObject.m, allowed()]).toEqual(['03', [true, false]]);
});

// An explicit false from the owner frees 14 January, while an empty answer leaves the bounds to
// decide, as for 13 January and 4 March.
test('the owner may allow what the bounds don’t', async () => {
  const { picker } = await draw({ stateFn: (date) => (date === '14-01-2024' ? { isDisabled: false } : {}) });
  const days = ['13-01-2024', '14-01-2024', '15-01-2024', '04-03-2024'] as const;
  expect(days.map((date) => picker().stateFn(date).isDisabled)).toEqual([true, false, false, true]);
});

// The 10th is carried along: 10-11-2023 becomes 10-11-2024 with the year, then 10-02-2024 with the
// month. December 2024 lies after the last month, so its chip is disabled.
test('a year and then a month are chosen from chips', async () => {
  const { press, title, getByRole } = await draw({ min: '10-11-2023' });
  await press('novembro 2023');
  await press('2024');
  expect(getByRole('button', { name: 'dez' }).props.accessibilityState.disabled).toBe(true);
  await press('fev');
  expect(title()).toBe('10-02-2024');
});

// One day is half a period, so even a full second closes nothing. The second day completes it, and
// the popup still waits 280 milliseconds.
test('it stays to show a whole period, then goes', async () => {
  const { press, picker } = await draw({ selectionType: 'range' });
  await act(() => picker().setPopupVisible(true));
  await press('16 de janeiro');
  await act(() => jest.advanceTimersByTime(1000));
  expect(picker().isVisible).toBe(true);

  await press('18 de janeiro');
  expect([picker().selection, picker().isVisible]).toEqual([['16-01-2024', '18-01-2024'], true]);
  await act(() => jest.advanceTimersByTime(280));
  expect(picker().isVisible).toBe(false);
});

// A call without a date is how the owner learns that the preview is over.
test('half a period is dropped, and the days are back, when it closes', async () => {
  const onPreSelect = jest.fn();
  const { picker } = await draw({ selectionType: 'range', onPreSelect });
  await act(() => picker().setPopupVisible(true));
  await act(() => picker().setView('year'));
  await act(() => picker().setPopupVisible(false));
  expect(onPreSelect).toHaveBeenCalledWith();
  expect(picker().view).toBe('day');
});

// No picker stands above the field, so opening does nothing, yet the owner's own press handler
// must still run.
test('the end element of a field rests outside a picker', async () => {
  const onPress = jest.fn();
  const field = <InputField label="Date" endElement={<DatePicker.InputFieldEndElement onPress={onPress} />} />;
  const { getByRole } = await render(field, { wrapper });
  await fireEvent.press(getByRole('button', { name: 'Date' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
