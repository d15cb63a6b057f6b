/*
 * Checks the hooks, components and geometry helpers of this folder through what a caller sees: a
 * hook's result after a drawing, the texts on screen or a returned number. A hook is drawn with a
 * first value and drawn again with others, so equal content in a new array and really changed
 * content can be told apart. The countdown runs on fake timers, moved on by hand inside `act`.
 */
import { act, render, renderHook, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Conditional, Switch } from './conditions.tsx';
import { createRubberband, snapPoint } from './geometry.ts';
import { PropsInjector } from './PropsInjector.tsx';
import { useCountdown } from './useCountdown.ts';
import { usePreviousValues } from './usePreviousValues.ts';
import { useStateEffect } from './useStateEffect.ts';
import { useSyncedState } from './useSyncedState.ts';
import { useValueChangeReaction } from './useValueChangeReaction.ts';

describe('a countdown', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  // The asynchronous `act` lets the state updates set off by a timer be drawn before the next
  // expectation reads the result.
  const pass = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000));

  // From 5 the counts 4, 3, 2 and 1 follow within four seconds; the fifth second brings 0, which
  // sets the flag.
  test('runs out after its seconds and can be restarted', async () => {
    const { result } = await renderHook(() => useCountdown(5));
    await pass(4);
    expect(result.current.canResetCountdown).toBe(false);
    await pass(1);
    expect(result.current.canResetCountdown).toBe(true);

    // A count from outside clears the flag and replaces a timer under way, so 2 needs two more
    // seconds, not what was left before.
    await act(async () => result.current.timer$.next({ value: 2 }));
    expect(result.current.canResetCountdown).toBe(false);
    await pass(2);
    expect(result.current.canResetCountdown).toBe(true);
  });

  // The hook sends no first count for zero, so the flag keeps its initial false.
  test('of no seconds never runs out', async () => {
    const { result } = await renderHook(() => useCountdown(0));
    await pass(10);
    expect(result.current.canResetCountdown).toBe(false);
  });
});

test('the previous value is that of the drawing before, and absent at first', async () => {
  const { result, rerender } = await renderHook((value: number) => usePreviousValues(value), { initialProps: 1 });
  expect(result.current).toBeUndefined();
  await rerender(2);
  expect(result.current).toBe(1);
  // Drawing the same 2 again now gives 2, because the value is recorded after each drawing and not
  // just when it differs.
  await rerender(2);
  expect(result.current).toBe(2);
});

test('a reaction runs when the content changes, not when only the record is new', async () => {
  const react = jest.fn();
  const { rerender } = await renderHook((id: number) => useValueChangeReaction([{ id }], react), { initialProps: 1 });
  await rerender(1);
  expect(react).not.toHaveBeenCalled();
  await rerender(2);
  // The record with id 1 was new but equal, so there is one call, with the new value before the
  // old.
  expect(react.mock.calls).toEqual([[[{ id: 2 }], [{ id: 1 }]]]);
});

test('a state cell can be read back at once', async () => {
  const { result, rerender } = await renderHook((value: string) => useStateEffect(value, { syncProp: true }), { initialProps: 'a' });
  result.current.value = 'b';
  expect(result.current.value).toBe('b');
  // The given value is still 'a', so the effect that takes it over doesn't run and the assigned
  // 'b' stays.
  await rerender('a');
  expect(result.current.value).toBe('b');
  await rerender('c');
  expect(result.current.value).toBe('c');
});

test('synced state outlives a new record of the same content', async () => {
  const { result, rerender } = await renderHook((points: number[]) => useSyncedState({ points }), { initialProps: [1] });
  await act(async () => result.current[1]({ points: [7] }));
  // A new array with equal content must not undo the 7 that was set.
  await rerender([1]);
  expect(result.current[0]).toEqual({ points: [7] });
  await rerender([2]);
  expect(result.current[0]).toEqual({ points: [2] });
});

test('a switch draws the case that has or lists its value', async () => {
  await render(
    <Switch value="b">
      <Switch.Case value="a">
        <Text>first</Text>
      </Switch.Case>
      <Switch.Case value={['b', 'c']}>
        <Text>second</Text>
      </Switch.Case>
    </Switch>,
  );
  expect([screen.queryByText('first'), screen.getByText('second')]).toEqual([null, expect.anything()]);
});

test('injected properties go to the children of the type, in their order', async () => {
  const Item = ({ name, end = '' }: { name?: string; end?: string }) => <Text>{`${name}${end}`}</Text>;
  await render(
    <PropsInjector type={Item} props={[{ name: 'a' }, { name: 'b' }]} defaultProps={{ end: '!' }}>
      <Item />
      <Conditional control if={<Text>between</Text>} />
      <Item />
    </PropsInjector>,
  );
  expect([screen.getByText('a!'), screen.getByText('b!')]).toHaveLength(2);
});

test('a rubber band yields less the further it is pulled; a fling settles where it is heading', () => {
  const pull = createRubberband([0, 100], 0.1);
  expect([pull(50), pull(0)]).toEqual([50, 0]);
  // Two pulls of the same 100 beyond the limit of 100: the second must add less, yet still
  // something.
  const [first, second] = [pull(200) - pull(100), pull(300) - pull(200)];
  expect(first).toBeGreaterThan(second);
  expect(second).toBeGreaterThan(0);
  expect(pull(-100)).toBeCloseTo(100 - pull(200));
  // At rest 140 settles at 200, 60 away, rather than at 0; a velocity of 200 carries it on to 400.
  expect([snapPoint(140, 0, [0, 200, 400]), snapPoint(140, 200, [0, 200, 400])]).toEqual([200, 400]);
});
