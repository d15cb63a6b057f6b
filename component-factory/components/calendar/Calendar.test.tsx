/*
 * Draws the calendars inside a theme and uses them as a customer would, through buttons found by
 * their Portuguese accessible names. Callbacks are recorded, and the tests play the owner by
 * handing selections back. Besides choosing days, they cover folding, moving between views, and
 * limits that leave no days.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, createRef, useState } from 'react';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { Calendar, type DateRange, type HorizontalHandle, type ShortPeriodHandle } from './index.ts';

// Holds the clock still, so that 20 March is today; noon UTC is the same date from eleven hours
// behind to eleven hours ahead.
beforeEach(() => jest.useFakeTimers({ now: new Date('2024-03-20T12:00Z') }));
afterEach(() => jest.useRealTimers());

/**
 * Midnight UTC of a day in 2024. Date.UTC counts months from zero, so March, given as 3, becomes
 * 2.
 */
const day = (date: number, month = 3) => new Date(Date.UTC(2024, month - 1, date));
const MARCH = { from: day(1), to: day(31) };
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * getUTCDay gives 0 for Sunday and 6 for Saturday, the two values that six divides without a rest.
 */
const weekend = (date: Date) => date.getUTCDay() % 6 === 0;

test('one day is chosen, and taken back by a second press', async () => {
  const told = jest.fn();
  const month = (selection?: Date) => <Calendar.TimePeriod {...MARCH} selection={selection} onDateChange={told} daysWithNotes={[day(5)]} />;
  const { rerender } = await render(month(), { wrapper });
  await press('5 de março, com nota');
  // A press only reports the day. It must come back as the selection before a second press can
  // take it away, which is told as undefined.
  await rerender(month(day(5)));
  await press('5 de março, com nota');
  expect(told.mock.calls).toEqual([[day(5)], [undefined]]);
  expect(screen.getByRole('button', { name: '20 de março, hoje' })).toBeOnTheScreen();
});

/**
 * Plays the owner of a period: keeps what is reported and gives it back, so that presses can
 * follow one another.
 */
const Period = ({ initial, ...props }: { initial?: DateRange } & Pick<ComponentProps<typeof Calendar.TimePeriod>, 'disableDatesFn'>) => {
  const [selection, setSelection] = useState<DateRange | undefined>(initial);
  return <Calendar.TimePeriod {...MARCH} {...props} selectionType="range" selection={selection} onRangeChange={setSelection} />;
};
/**
 * Asks with queryAll, which gives an empty list where getAll would throw; a period with both ends
 * disabled needs that.
 */
const chosen = () => screen.queryAllByRole('button', { selected: true }).map((button) => String(button.props.accessibilityLabel));

test('two presses choose a period, an earlier day or a third press begins anew', async () => {
  await render(<Period />, { wrapper });
  await press('12 de março');
  expect(chosen()).toEqual(['12 de março, início do período']);
  // The 8th lies before the start, so it replaces it, and the next press on the 12th can then end
  // the period.
  await press('8 de março');
  await press('12 de março');
  expect(chosen()).toEqual(['8 de março, início do período', '12 de março, fim do período']);
  // The period is whole by now, so a day inside it starts the next one instead of moving an end.
  await press('9 de março, dentro do período');
  expect(chosen()).toEqual(['9 de março, início do período']);
});

// The 9th and the 16th are Saturdays and thus disabled. The end that is left becomes the
// beginning, even where it was given as the end: 9 to 13 leaves 13.
test.each<[string, DateRange, string[]]>([
  ['ends the wrong way round', { from: day(15), to: day(11) }, ['11 de março, início do período', '15 de março, fim do período']],
  ['a disabled beginning', { from: day(9), to: day(13) }, ['13 de março, início do período']],
  ['a disabled end', { from: day(13), to: day(16) }, ['13 de março, início do período']],
  ['both ends disabled', { from: day(9), to: day(16) }, []],
])('a period is mended: %s', async (_, initial, days) => {
  await render(<Period initial={initial} disableDatesFn={weekend} />, { wrapper });
  expect(chosen()).toEqual(days);
});

test('a day of the month: disabled ones ignore presses, the chosen one reports again', async () => {
  const told = jest.fn();
  // The 1st is disabled and the 31st lies past the last day, so neither may report. The chosen
  // 15th and the former choice, the 25th, both do.
  await render(<Calendar.Slots selection={15} prevSelection={25} disabledDays={[1]} to={30} onSelectionChange={told} />, { wrapper });
  for (const name of ['1', '31', '15', '25, escolha anterior']) await press(name);
  expect(told.mock.calls).toEqual([[15], [25]]);
});

const link = (label: string) => ({ label, onClick: jest.fn() });

test('a few weeks fold to that of the chosen day, and unfold', async () => {
  const [showMore, showLess] = [link('more'), link('less')];
  const ref = createRef<ShortPeriodHandle>();
  const weeks = (selection?: Date) => (
    <Calendar.ShortPeriod
      ref={ref}
      from={day(6)}
      to={day(27)}
      selectionType="single"
      selection={selection}
      showMore={showMore}
      showLess={showLess}
      hours={{ list: [{ label: '09:00' }] }}
    />
  );
  const { rerender } = await render(weeks(), { wrapper });
  // From the 6th to the 27th, both Wednesdays, is widened to whole weeks, Monday the 4th to Sunday
  // the 31st.
  expect(screen.getByText('4 mar - 31 mar')).toBeOnTheScreen();
  // The 5th is drawn to fill its week, but comes before the first day allowed.
  expect(screen.getByRole('button', { name: '5 de março' })).toBeDisabled();

  // A chosen day folds the weeks to its own, and the hours appear with it.
  await rerender(weeks(day(13)));
  expect(screen.getByText('11 mar - 17 mar')).toBeOnTheScreen();
  expect(screen.getByText('09:00')).toBeOnTheScreen();
  // Folding by a selection is not a press on the link, so its onClick stays silent.
  expect([ref.current?.isCollapsed(), showLess.onClick.mock.calls.length]).toEqual([true, 0]);
  // The call changes state outside an event, so act lets the drawing finish first. The 27th is in
  // the last week, which leaves nothing to move on to.
  await act(() => ref.current?.scrollToDate(day(27)));
  expect(screen.getByText('25 mar - 31 mar')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Seguinte' })).toBeDisabled();

  await fireEvent.press(screen.getByText('more'));
  expect(screen.queryByText('09:00')).toBeNull();
  // Folds back to the week of the chosen 13th, not to the one that was scrolled to before.
  await fireEvent.press(screen.getByText('less'));
  expect(screen.getByText('11 mar - 17 mar')).toBeOnTheScreen();
  expect([showMore, showLess].map(({ onClick }) => onClick.mock.calls.length)).toEqual([1, 1]);
});

test('the lists lead to a month of another year, and stay within the limits', async () => {
  const onViewChange = jest.fn();
  const onMonthViewChange = jest.fn();
  const ref = createRef<HorizontalHandle>();
  // These allow parts of three years, so that in 2025 only January and February can be reached.
  const limits = { minDate: new Date('2023-03-10T00:00Z'), maxDate: new Date('2025-02-10T00:00Z') };
  await render(
    <Calendar.Horizontal ref={ref} {...limits} initialDate={day(1, 7)} onViewChange={onViewChange} onMonthViewChange={onMonthViewChange} />,
    { wrapper },
  );
  // The title leads to the years, a year to its months, and a month back to the days; the list of
  // views at the end keeps that order.
  await press('julho 2024');
  expect(ref.current?.currentView()).toBe('year');
  await press('2025');
  // July 2025 lies past the last limit, so the month in view can't simply be carried over to the
  // new year.
  expect(onMonthViewChange).toHaveBeenLastCalledWith({ year: 2025, month: 1 });
  expect(screen.getByRole('button', { name: 'março' })).toBeDisabled();
  await press('janeiro');
  expect(screen.getByRole('button', { name: 'janeiro 2025' })).toBeOnTheScreen();
  expect(onViewChange.mock.calls.flat()).toEqual(['year', 'month', 'default']);
});

test('without days between its limits, a calendar still stands', async () => {
  // The first limit comes after the last, so no day can satisfy both.
  const limits = { minDate: day(20), maxDate: day(10) };
  await render(
    <>
      <Calendar.BaseCalendar calendar={limits} />
      <Calendar.BaseCalendar mode="vertical" calendar={limits} />
    </>,
    { wrapper },
  );
  // getByRole throws when two buttons match, so just one of the two calendars drawn may have this
  // title as a button.
  await press('março 2024');
  expect(screen.getByRole('button', { name: '2024' })).toBeOnTheScreen();
});
