import { act, fireEvent, render, renderHook } from '@testing-library/react-native';
import { StrictMode } from 'react';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { CalendarV3 } from './index.ts';
import type { CalendarSelection, CalendarStateFlags } from './types.ts';

const { components, hooks, presets, views } = CalendarV3;

test('a calendar state follows what is given, and keeps the rest', async () => {
  const { result, rerender } = await renderHook(
    ({ selection }: { selection?: CalendarSelection }) => hooks.useCalendarState({ selection, selectionType: 'range' }),
    { initialProps: { selection: ['10-03-2024'] }, wrapper: StrictMode },
  );
  await act(() => result.current.onPreSelect('12-03-2024'));
  expect(result.current.state).toMatchObject({ rangeTarget: '12-03-2024', hasSelection: false });

  await act(() => result.current.onSelect(presets.selection.range('14-03-2024')));
  expect(result.current.state).toMatchObject({ selection: ['10-03-2024', '14-03-2024'], rangeTarget: '', hasSelection: true });
  await act(() => result.current.onPreSelect('20-03-2024'));
  expect(result.current.stateRef.current.rangeTarget).toBe('');

  await rerender({ selection: undefined });
  expect(result.current.state).toMatchObject({ selection: ['10-03-2024', '14-03-2024'], formattedValue: '', hasSelection: false });
  await rerender({ selection: [undefined, undefined] });
  expect(result.current.state.selection).toEqual([undefined, undefined]);
});

test('the owner has the last word on each mark', async () => {
  const { result } = await renderHook(() =>
    hooks.useCalendarState({ selection: ['10-03-2024'], stateFn: (date, { selection }) => ({ isDisabled: date === selection[0] }) }),
  );
  expect(result.current.stateFn('10-03-2024')).toMatchObject({ isSelected: true, isDisabled: true });
});

test('presses reach the latest handler, and no disabled, hidden or blank day has any', async () => {
  const told: string[] = [];
  const marks: Record<string, CalendarStateFlags> = { '02-03-2024': { isDisabled: true }, '03-03-2024': { isHidden: true } };
  const stateFn = (date?: string) => marks[date ?? ''] ?? {};
  const point = (date: string) => told.push(`pointed at ${date}`);
  const month = (draw: number) => (
    <views.Days
      source={['01-03-2024']}
      stateFn={stateFn}
      onPress={(date) => told.push(`${draw}: ${date}`)}
      onPointerEnter={point}
      testIdFn={(date) => `day ${date}`}
    />
  );
  const { getByTestId, queryByTestId, rerender, getByText } = await render(month(1), { wrapper });
  await rerender(month(2));
  await fireEvent.press(getByText('1'));
  await fireEvent.press(getByTestId('day 02-03-2024'));
  for (const date of ['01', '02']) await fireEvent(getByTestId(`day ${date}-03-2024`), 'pointerEnter');
  expect(queryByTestId('day 03-03-2024')).toBeNull();
  expect(queryByTestId('day undefined')).toBeNull();
  expect(told).toEqual(['2: 01-03-2024', 'pointed at 01-03-2024']);
});

test('a day is read out with its state', async () => {
  const stateFn = presets.stateFn.range(['30-03-2024', '31-03-2024']);
  const { getByRole } = await render(<views.Days source={['01-03-2024']} stateFn={stateFn} />, { wrapper });
  expect(getByRole('button', { name: '30 de março, início do período', selected: true })).toBeTruthy();
  expect(getByRole('button', { name: '31 de março, fim do período', selected: true })).toBeTruthy();
});

test('a chip reports its date, else its label, unless it is disabled', async () => {
  const onPress = jest.fn();
  const { getByText } = await render(
    <>
      <components.CalendarChip label="jan" date="01-01-2024" onPress={onPress} />
      <components.CalendarChip label="2024" onPress={onPress} />
      <components.CalendarChip label="2025" onPress={onPress} state={{ isDisabled: true }} />
    </>,
    { wrapper },
  );
  for (const label of ['jan', '2024', '2025']) await fireEvent.press(getByText(label));
  expect(onPress.mock.calls).toEqual([['01-01-2024'], ['2024']]);
});
