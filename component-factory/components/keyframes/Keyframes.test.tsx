/*
 * Checks the animation by moving a fake clock and reading the style at chosen moments. Endless
 * cycles are tested for their shared clock, finite ones for delay, end and restart, and transforms
 * for keeping their unit.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { inAurelle as wrapper, movingStyleOf } from '#testing/inTheme.tsx';
import { Keyframes, type KeyframesProps } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Wrapped in `act`, so that updates caused by the timers are done before the next assertion.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const styleOf = (text: string) => movingStyleOf(screen.getByText(text).parent!);
const band = (text: string, props?: Partial<KeyframesProps>) => (
  <Keyframes key={text} from={{ transform: 'translateX(-50px)' }} to={{ transform: 'translateX(300px)' }} duration={350} {...props}>
    <Text>{text}</Text>
  </Keyframes>
);
const placeOf = (text: string) => (styleOf(text) as { transform: [{ translateX: number }] }).transform[0].translateX;

test('endless cycles go on in step, and begin anew once all have gone', async () => {
  const { rerender } = await render(band('first'), { wrapper });
  expect(placeOf('first')).toBe(-50);
  await pass(200);
  await rerender(
    <>
      {band('first')}
      {band('second')}
    </>,
  );
  // The way is 350 long and takes 350 ms, so after 200 ms the place is about -50 + 200 = 150.
  expect(placeOf('first')).toBeGreaterThan(100);
  expect(placeOf('second')).toBe(placeOf('first'));
  await pass(250);
  // 450 ms in all is 100 ms into the second round, at about 50.
  expect(placeOf('first')).toBeLessThan(100);
  // The last user leaves, which sets the shared value back to 0; otherwise the third would start
  // midway.
  await rerender(<></>);
  await pass(100);
  await rerender(band('third'));
  expect(placeOf('third')).toBeLessThan(0);
});

test('a finite cycle waits, runs and stays at its end, and new poses begin another', async () => {
  const dot = (from: number, to: number) =>
    band('dot', { from: { width: from, margin: '2px' }, to: { width: to, margin: '4px' }, iterationCount: 1, iterationDelay: 100 });
  const { rerender } = await render(dot(5, 10), { wrapper });
  await pass(90);
  // 90 ms is still within the delay of 100, so the first pose holds.
  expect(styleOf('dot')).toMatchObject({ width: 5, margin: 2 });
  await pass(500);
  expect(styleOf('dot')).toMatchObject({ width: 10, margin: 4 });
  // Equal poses in new objects make the same JSON, so the cycle isn't started again.
  await rerender(dot(5, 10));
  await pass(200);
  expect(styleOf('dot')).toMatchObject({ width: 10 });
  // New poses bring a new clock, which waits at its own first pose.
  await rerender(dot(10, 20));
  expect(styleOf('dot')).toMatchObject({ width: 10 });
  await pass(600);
  expect(styleOf('dot')).toMatchObject({ width: 20 });
});

test('a share of the element’s own size stays one, also from 0', async () => {
  await render(band('share', { from: { transform: 'translateX(0)' }, to: { transform: 'translateX(50%)' }, iterationCount: 1 }), {
    wrapper,
  });
  await pass(500);
  expect(styleOf('share')).toMatchObject({ transform: [{ translateX: '50%' }] });
});
