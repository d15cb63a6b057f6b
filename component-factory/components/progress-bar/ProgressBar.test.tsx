import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { inAurelle as wrapper, movingStyleOf } from '#testing/inTheme.tsx';
import {
  ProgressBar,
  type ProgressBarHandle,
  type ProgressBarProps,
  SegmentedProgressBar,
  type SegmentedProgressBarHandle,
  type SegmentedProgressBarProps,
} from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const tracks = () => screen.container.queryAll((element) => movingStyleOf(element).overflow === 'hidden');
const widths = () => tracks().map((track) => movingStyleOf(track.children[0] as typeof track).width);
const width = () => Number.parseFloat(String(widths()[0]));

test.each<[ProgressBarProps, string]>([
  [{ progress: 40 }, '40%'],
  [{ progress: 150 }, '100%'],
  [{ progress: -3 }, '0%'],
  [{ progress: 0 / 0 }, '0%'],
  [{ progress: 5 / 0 }, '100%'],
  [{ initialProgress: 30 }, '30%'],
])('%j fills %s of the track', async (props, filled) => {
  await render(<ProgressBar {...props} />, { wrapper });
  expect(widths()).toEqual([filled]);
  expect(screen.getByRole('progressbar').props.accessibilityValue).toMatchObject({ now: Number.parseFloat(filled) });
});

test('an animated bar grows from its start, waits while paused, and can begin again', async () => {
  const ref = createRef<ProgressBarHandle>();
  const onAnimationEnd = jest.fn();
  const onChange = jest.fn();
  const props = { animated: true, progress: 80, animationProgressDuration: 800, onAnimationEnd, onChange, ref };
  await render(<ProgressBar {...props} />, { wrapper });
  expect(width()).toBe(0);
  await pass(400);
  expect(width()).toBeGreaterThan(30);
  expect(onChange.mock.lastCall?.[0]).toBeGreaterThan(30);
  ref.current?.pause();
  await pass(2000);
  expect(width()).toBeLessThan(50);
  ref.current?.start();
  await pass(600);
  expect(onAnimationEnd.mock.calls).toEqual([['80%']]);
  ref.current?.resetAnimation();
  await pass(100);
  expect(width()).toBeLessThan(30);
});

const bar = (props: SegmentedProgressBarProps) => <SegmentedProgressBar {...props} />;

describe('a story', () => {
  const onChange = jest.fn();
  const onSegmentedProgressFinish = jest.fn();
  const ref = createRef<SegmentedProgressBarHandle>();
  const story = (activeStep: number, props?: { playState?: 'paused'; numberOfSteps?: number }) =>
    bar({
      mode: 'play',
      numberOfSteps: 3,
      activeStep,
      animationProgressDuration: 1000,
      thresholdValue: 20,
      onChange,
      onSegmentedProgressFinish,
      ref,
      ...props,
    });
  beforeEach(() => {
    onChange.mockClear();
    onSegmentedProgressFinish.mockClear();
  });

  test('each full step asks for the next one, and the last tells the end', async () => {
    const { rerender } = await render(story(0), { wrapper });
    await pass(1100);
    expect(onChange.mock.calls).toEqual([[1]]);
    await rerender(story(2));
    expect(widths()).toEqual(['100%', '100%', '0%']);
    await pass(1100);
    expect(onChange).toHaveBeenCalledTimes(1);
    expect(onSegmentedProgressFinish).toHaveBeenCalledTimes(1);
  });

  test('a step back soon after its start goes back, a later one begins the step again', async () => {
    const { rerender } = await render(story(2), { wrapper });
    await pass(500);
    await rerender(story(1));
    expect(onChange.mock.calls).toEqual([[2]]);
    await rerender(story(2));
    await pass(100);
    await rerender(story(1));
    expect(onChange).toHaveBeenCalledTimes(1);
    expect(widths()).toEqual(['100%', '0%', '0%']);
    await rerender(story(0)); // at once: nothing of this step has been seen
    expect(onChange).toHaveBeenCalledTimes(1);
  });

  test('it waits while paused, and goes back to its beginning', async () => {
    const { rerender } = await render(story(1, { playState: 'paused' }), { wrapper });
    await pass(3000);
    expect(onChange).not.toHaveBeenCalled();
    await act(async () => ref.current?.reset());
    expect(onChange.mock.calls).toEqual([[0]]);
    expect(widths()).toEqual(['0%', '0%', '0%']);
    await rerender(story(0, { playState: 'paused' }));
    await act(async () => ref.current?.reset());
    await pass(3000);
    await rerender(story(0));
    await pass(500);
    await act(async () => ref.current?.reset());
    await pass(600);
    expect(onChange).toHaveBeenCalledTimes(1);
    await pass(500);
    expect(onChange.mock.calls).toEqual([[0], [1]]);
  });

  test.each([
    [5, 3, [[2]]],
    [-1, 3, [[0]]],
    [0, 0, []],
  ])('step %d of %d', async (step, numberOfSteps, asked) => {
    await render(story(step, { numberOfSteps }), { wrapper });
    expect(onChange.mock.calls).toEqual(asked);
  });
});

test('steps made of parts: the current one is the widest, and a part beyond the last is corrected', async () => {
  const onChange = jest.fn();
  const { rerender } = await render(bar({ steps: [3, 2, 1], activeSubStep: 3, onChange }), { wrapper });
  await pass(2000);
  expect(widths()).toEqual(['100%', '40%', '0%']);
  expect(tracks().map((track) => movingStyleOf(track).flexGrow)).toEqual([1, 2, 1]);
  expect(onChange).not.toHaveBeenCalled();
  await rerender(bar({ steps: [3, 2, 1], activeSubStep: 9, onChange }));
  expect(onChange.mock.calls).toEqual([[5]]);
  await rerender(bar({ steps: [], activeSubStep: 2, onChange }));
  expect(onChange).toHaveBeenCalledTimes(1);
});
