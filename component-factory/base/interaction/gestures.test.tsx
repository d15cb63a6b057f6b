import { renderHook } from '@testing-library/react-native';
import { type GestureResponderEvent, PanResponder, type PanResponderCallbacks, type PanResponderGestureState } from 'react-native';
import { type DragDirection, type DragEvent, useDrag } from './useDrag.ts';
import { useGestures } from './useGestures.ts';
import { useInteraction } from './useInteraction.ts';
import { useSwipe } from './useSwipe.ts';
import { useTap } from './useTap.ts';

const create = PanResponder.create.bind(PanResponder);
let responder: PanResponderCallbacks;
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(PanResponder, 'create').mockImplementation((callbacks) => {
    responder = callbacks;
    return { ...create(callbacks) };
  });
});
afterEach(() => jest.useRealTimers());

const event = {} as GestureResponderEvent;
const at = (dx: number, dy: number) => ({ dx, dy, moveX: 100 + dx, moveY: 200 + dy, vx: -2, vy: 3 }) as PanResponderGestureState;
const grant = () => responder.onPanResponderGrant?.(event, at(0, 0));
const move = (dx: number, dy: number) => responder.onPanResponderMove?.(event, at(dx, dy));
const release = (dx: number, dy: number) => responder.onPanResponderRelease?.(event, at(dx, dy));

test.each([
  ['short and still', 50, 0, true],
  ['long', 150, 0, false],
  ['moved', 50, 1, false],
])('a %s touch', async (_, time, dy, tap) => {
  const handler = jest.fn();
  await renderHook(() => useInteraction(handler));
  grant();
  jest.advanceTimersByTime(time);
  release(0, dy);
  expect(handler.mock.calls.map(([{ first, last, tap: isTap }]) => [first, last, isTap])).toEqual([
    [true, false, false],
    [false, true, tap],
  ]);
});

test.each<[DragDirection, number[]]>([
  ['y', [0, 5, -5, -8]],
  ['down', [0, 5, -8]],
  ['up', [0, -5, -8]],
  ['x', [0, 4, -4, -7]],
  ['right', [0, 4, -7]],
  ['left', [0, -4, -7]],
])('a drag %s reports its moves and always its release', async (direction, offsets) => {
  const handler = jest.fn<void, [DragEvent]>();
  await renderHook(() => useDrag(direction, handler));
  grant();
  move(4, 5);
  move(0, 0);
  move(-4, -5);
  release(-7, -8);
  expect(handler.mock.calls.map(([{ offset }]) => offset)).toEqual(offsets);
  expect(handler.mock.calls.at(-1)?.[0]).toMatchObject({ last: true, active: true, velocity: 'xleftright'.includes(direction) ? 2 : 3 });
});

test('a drag taken over by the system is let go', async () => {
  const handler = jest.fn<void, [DragEvent]>();
  await renderHook(() => useDrag('y', handler));
  grant();
  responder.onPanResponderTerminate?.(event, at(0, 0));
  expect(handler.mock.calls.at(-1)?.[0].last).toBe(true);
});

test('a drag counts only after its waiting time', async () => {
  const handler = jest.fn<void, [DragEvent]>();
  await renderHook(() => useDrag('y', handler, { timeUntilDrag: 200 }));
  grant();
  jest.advanceTimersByTime(150);
  move(0, 20);
  expect(handler).toHaveBeenLastCalledWith(expect.objectContaining({ active: false, offset: 0, movement: 0, velocity: 0 }));
  jest.advanceTimersByTime(100);
  move(0, 30);
  expect(handler).toHaveBeenLastCalledWith(expect.objectContaining({ active: true, offset: 30, movement: 230 }));
});

test('one view can be dragged, swiped and tapped', async () => {
  const [dragged, swiped, tapped] = [jest.fn(), jest.fn(), jest.fn()];
  await renderHook(() => useGestures([useDrag('y', dragged), undefined, useSwipe('y', swiped, { threshold: 30 }), useTap(tapped)]));
  expect(responder.onStartShouldSetPanResponder?.(event, at(0, 0))).toBe(true);
  grant();
  jest.advanceTimersByTime(200);
  release(2, 2);
  expect([tapped.mock.calls.length, swiped.mock.calls.length]).toEqual([1, 0]);
  grant();
  move(0, 40);
  release(0, 40);
  expect(tapped).toHaveBeenCalledTimes(1);
  expect(swiped).toHaveBeenCalledWith({ direction: 'down' });
  expect(dragged).toHaveBeenCalledTimes(5);
});
