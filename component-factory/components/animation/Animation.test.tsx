import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { inAurelle as wrapper, movingStyleOf } from '#testing/inTheme.tsx';
import { Animation, type AnimationProps, toEasing } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const ended = jest.fn();
beforeEach(() => ended.mockClear());

const animation = (props: AnimationProps) => (
  <Animation onAnimationEnd={ended} {...props}>
    <Text>Tile</Text>
  </Animation>
);
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const style = () => movingStyleOf(screen.getByText('Tile').parent!);
const fade = (value: number): AnimationProps => ({ generic: { opacity: { value, duration: 100, easing: { easingType: 'linear' } } } });

test('it stands at its first targets and runs to later ones, and equal records start nothing', async () => {
  const { rerender } = await render(animation(fade(1)), { wrapper });
  expect(style()).toMatchObject({ opacity: 1 });
  await rerender(animation(fade(0)));
  await pass(50);
  expect(style().opacity).toBeCloseTo(0.5, 0);
  await rerender(animation(fade(0))); // would take its whole time again
  await pass(66);
  expect(style()).toMatchObject({ opacity: 0 });
  expect(ended.mock.calls).toEqual([[true]]);
});

test('a run that is taken back during its delay never starts', async () => {
  const late = (value: number): AnimationProps => ({ generic: { opacity: { value, duration: 50, delay: 100 } } });
  const { rerender } = await render(animation(late(1)), { wrapper });
  await rerender(animation(late(0)));
  await pass(50);
  await rerender(animation(late(1)));
  await pass(500);
  expect(style()).toMatchObject({ opacity: 1 });
});

test('a held value stands still, and runs on for its whole time', async () => {
  const { rerender } = await render(animation(fade(1)), { wrapper });
  await rerender(animation(fade(0)));
  await pass(50);
  await rerender(animation({ ...fade(0), paused: true }));
  const held = style().opacity;
  await pass(500);
  expect(style().opacity).toBe(held);
  expect(ended.mock.calls).toEqual([[false]]);
  await rerender(animation(fade(0)));
  await pass(66);
  expect(style().opacity).toBeGreaterThan(0);
  await pass(66);
  expect(style()).toMatchObject({ opacity: 0 });
  expect(ended.mock.calls).toEqual([[false], [true]]);
});

test('a fixed style holds, the steps of a transform keep their order, and each value ends for itself', async () => {
  const pose = (value: number): AnimationProps => ({
    styles: { opacity: 0.5 },
    generic: { opacity: { value, duration: 50 } },
    transform: { translateX: { value, duration: 50 }, rotate: { value: value * 90 }, scale: { value: 1 } },
  });
  const { rerender } = await render(animation(pose(0)), { wrapper });
  await rerender(animation(pose(1)));
  await pass(400);
  expect(style()).toMatchObject({ opacity: 0.5, transform: [{ scale: 1 }, { rotate: '90deg' }, { translateX: 1 }] });
  expect(ended).toHaveBeenCalledTimes(3);
});

test('a value that comes later starts from where the element stood', async () => {
  const { rerender } = await render(animation({}), { wrapper });
  await rerender(animation({ transform: { scale: { value: 2, duration: 100 } } }));
  await pass(50);
  const {
    transform: [{ scale }],
  } = style() as { transform: [{ scale: number }] };
  expect(scale).toBeGreaterThan(1);
  expect(scale).toBeLessThan(2);
});

test.each([
  [undefined, 0.315],
  [{ easingType: 'linear' }, 0.5],
  [{ easingType: 'poly', value: 4 }, 0.0625],
  [{ easingType: 'back', value: 2 }, -0.125],
  [{ easingType: 'bezier', value: { x1: 0, y1: 0, x2: 1, y2: 1 } }, 0.5],
] as const)('%j is half-way at %d', (easing, middle) => {
  expect(toEasing(easing)(0.5)).toBeCloseTo(middle, 2);
});

test('the overshoot of the themes swings past both ends', () => {
  const curve = toEasing({ easingType: 'bezier', value: { x1: 0.68, y1: -0.6, x2: 0.32, y2: 1.6 } });
  expect(curve(0.2)).toBeLessThan(0);
  expect(curve(0.8)).toBeGreaterThan(1);
});
