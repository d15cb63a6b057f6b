/*
 * Drives values through timed runs, springs, pauses and jumps by moving Jest's fake clock, and
 * reads them in between. Bounds are wide where a value is read in mid-run, since it depends on
 * when frames fall, and exact once a run has arrived.
 */
import { SpringValue } from './SpringValue.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const linear = { duration: 100 };

test('a timed run reaches its target in its time and tells of it', async () => {
  const onRest = jest.fn();
  const value = new SpringValue<number>(0);
  const run = value.start({ to: 10, config: linear, onRest });
  jest.advanceTimersByTime(50);
  // Half of a linear 100 ms run to 10 is about 5; the bounds leave room for a few frames either
  // way.
  expect(value.get()).toBeGreaterThan(3);
  expect(value.get()).toBeLessThan(7);
  jest.advanceTimersByTime(100);
  // `value` is a getter on the result; spreading it makes plain data to compare.
  expect({ ...(await run) }).toEqual({ value: 10, finished: true });
  expect(onRest).toHaveBeenCalledTimes(1);
});

test('a spring that is turned round carries on for a while, and the run before it never rests', async () => {
  const onRest = jest.fn();
  const value = new SpringValue<number>(0);
  const first = value.start({ to: 100, onRest });
  jest.advanceTimersByTime(100);
  const turnedAt = value.get();
  void value.start(0);
  jest.advanceTimersByTime(32);
  // The new run takes over the upward speed of the first, so after 32 ms the value is still rising
  // although its target is now 0.
  expect(value.get()).toBeGreaterThan(turnedAt);
  expect((await first).finished).toBe(false);
  jest.advanceTimersByTime(2000);
  expect(value.get()).toBe(0);
  expect(onRest).not.toHaveBeenCalled();
});

test('pauses where it stands, also during its delay', () => {
  const value = new SpringValue<number>(0);
  void value.start({ to: 10, config: linear, delay: 50 });
  // The run is already the current one during its delay, so it can be paused. The delay itself
  // goes on, and the run then launches but stands still until `resume`.
  value.pause();
  jest.advanceTimersByTime(200);
  expect(value.get()).toBe(0);
  value.resume();
  jest.advanceTimersByTime(50);
  value.pause();
  const pausedAt = value.get();
  expect(pausedAt).toBeGreaterThan(0);
  jest.advanceTimersByTime(200);
  expect(value.get()).toBe(pausedAt);
  value.resume();
  jest.advanceTimersByTime(100);
  expect(value.get()).toBe(10);
});

test('jumps and starts again from a given value', async () => {
  const value = new SpringValue<number>(3);
  await value.start({ to: 8, immediate: true });
  expect(value.get()).toBe(8);
  // The value already stands at 8. Without `from` there would be no way to go; from 0 it is at
  // about 2.4 after 30 ms.
  void value.start({ from: 0, to: 8, config: linear });
  jest.advanceTimersByTime(30);
  expect(value.get()).toBeLessThan(5);
});

test('reports its changes, the last one at the target', () => {
  const seen: number[] = [];
  const value = new SpringValue<number>(0, { onChange: (result) => void seen.push(result.value) });
  void value.start({ to: 10, config: linear });
  jest.advanceTimersByTime(200);
  expect(seen.length).toBeGreaterThan(3);
  // Arrival reports the target itself, not the last frame's value.
  expect(seen.at(-1)).toBe(10);
});

test('stopping ends the run where it stands', async () => {
  const value = new SpringValue<number>(0);
  const run = value.start({ to: 10, config: linear });
  jest.advanceTimersByTime(50);
  value.stop();
  const stoppedAt = value.get();
  jest.advanceTimersByTime(200);
  expect(value.get()).toBe(stoppedAt);
  expect((await run).finished).toBe(false);
});

test('texts with a unit and colours run too', () => {
  const width = new SpringValue<string>('0%');
  const color = new SpringValue<string>('#000000');
  void width.start('50%', { config: linear });
  void color.start('#ffffff', { config: linear });
  jest.advanceTimersByTime(50);
  expect(width.get()).toMatch(/^[12]\d[.\d]*%$/);
  // Half way between black and white is about 186 and not 128, because the library mixes colours
  // with a gamma correction.
  expect(color.get()).toMatch(/^rgba\((1\d\d|2[0-4]\d), /);
  jest.advanceTimersByTime(100);
  expect([width.get(), color.get()]).toEqual(['50%', '#ffffff']);
});

// For 0.5, `number` is 10 + 5 * 0.5 = 12.5 and `angle` a quarter of 90deg. Outside the range
// numbers go on along the same line unless clamped, while colours stop at the outer ones.
test.each([
  [-1, { number: 5, clamped: 10, angle: '-45deg', color: 'rgba(0, 0, 0, 1)', double: -2 }],
  [0.5, { number: 12.5, clamped: 12.5, angle: '22.5deg', color: 'rgba(186, 186, 186, 1)', double: 1 }],
  [2, { number: 20, clamped: 15, angle: '90deg', color: 'rgba(255, 255, 255, 1)', double: 4 }],
])('what follows from %s', (source, expected) => {
  const value = new SpringValue<number>(source);
  expect({
    number: value.to([0, 1], [10, 15]).get(),
    clamped: value.to([0, 1], [10, 15], 'clamp').get(),
    angle: value.to([0, 2], ['0deg', '90deg']).get(),
    color: value.to([0, 1], ['#000', '#fff']).get(),
    double: value
      .to((number) => {
        'worklet';
        // The second mapping gets this result: 0.5 becomes 2, which [0, 2] to [0, 1] turns into 1.
        return number * 4;
      })
      .to([0, 2], [0, 1])
      .get(),
  }).toEqual(expected);
});
