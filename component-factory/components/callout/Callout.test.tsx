/*
 * Runs the callout through opening, closing and changes of mind on fake timers, and checks what is
 * on screen and how often its end was told. `draw` renders it closed and returns `show`, which
 * renders the same callout again with another `visible`. Tests then alternate `show` and `pass`,
 * because each step waits for a timer.
 */
import type { BoxHandle } from '@component-factory/base';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { Callout, type CalloutProps } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Advancing inside `act` lets React apply the state changes that the timers cause before anything
 * is checked.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const isThere = () => screen.queryByText('Edit') !== null;

const draw = async (props: Partial<CalloutProps> = {}) => {
  // A callout that begins closed tells its end once. `draw` waits that out and clears the mock, so
  // tests count from zero.
  const onAnimationEnd = jest.fn();
  const boxRef = createRef<BoxHandle>();
  const callout = (visible: boolean) => (
    <Callout
      boxRef={boxRef}
      visible={visible}
      items={[{ title: 'Edit' }]}
      highlightElement={<Text>Copy</Text>}
      onAnimationEnd={onAnimationEnd}
      {...props}
    />
  );
  const { rerender } = await render(callout(false), { wrapper });
  await pass(1000);
  onAnimationEnd.mockClear();
  return { onAnimationEnd, show: (visible: boolean) => rerender(callout(visible)) };
};

test('it is gone, and says so, once it has faded out', async () => {
  const { onAnimationEnd, show } = await draw();
  await show(true);
  await pass(1000);
  await show(false);
  // Still there after 190 ms and gone after 210, so the theme's overlay duration has to lie
  // between the two.
  await pass(190);
  expect([isThere(), onAnimationEnd.mock.calls.length]).toEqual([true, 0]);
  await pass(20);
  expect([isThere(), onAnimationEnd.mock.calls.length]).toEqual([false, 1]);
});

test('closed at once after it was opened, it leaves nothing that takes presses', async () => {
  const { show } = await draw();
  await show(true);
  // Closes before the first step, which comes at half the duration; its timer is cleared and must
  // not bring the callout back.
  await pass(10);
  await show(false);
  await pass(1000);
  expect(isThere()).toBe(false);
});

test('opened again while it closes, it stays', async () => {
  const { onAnimationEnd, show } = await draw();
  await show(true);
  await pass(1000);
  await show(false);
  // Reopens before the closing timer fires. That timer is cleared, so no end is told.
  await pass(100);
  await show(true);
  await pass(1000);
  expect([isThere(), onAnimationEnd.mock.calls.length]).toEqual([true, 0]);
});

test('a disabled action does nothing', async () => {
  const [edit, remove] = [jest.fn(), jest.fn()];
  const items = [
    { title: 'Edit', onPress: edit },
    { title: 'Remove', onPress: remove, disabled: true },
  ];
  const { show } = await draw({ items });
  await show(true);
  await pass(1000);
  for (const title of ['Edit', 'Remove']) await fireEvent.press(screen.getByText(title));
  expect([edit.mock.calls.length, remove.mock.calls.length]).toEqual([1, 0]);
});
