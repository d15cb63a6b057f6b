import { inAurelle as wrapper, movingStyleOf } from '@component-factory/components/testing';
import { act, render, screen } from '@testing-library/react-native';
import { AudioVisualizer, type AudioVisualizerProps } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

type Element = NonNullable<typeof screen.root>;
const heights = () => (screen.root!.children as Element[]).map((bar) => movingStyleOf(bar).height);

test.each<[Partial<AudioVisualizerProps>, number[]]>([
  [{}, [4, 5, 6, 6, 5, 4, 4, 5, 6, 6, 5, 4]],
  [{ playState: 'paused' }, Array(12).fill(4)],
  [{ numberOfBars: 9 }, [4, 5, 5, 4, 4, 5, 5, 4]],
])('%j draws bars of these heights', async (props, expected) => {
  await render(<AudioVisualizer value={1} numberOfBars={12} {...props} />, { wrapper });
  expect(heights()).toEqual(expected);
});

test('the bars follow the level', async () => {
  const { rerender } = await render(<AudioVisualizer value={1} numberOfBars={4} />, { wrapper });
  await rerender(<AudioVisualizer value={2} numberOfBars={4} />);
  await act(() => jest.advanceTimersByTimeAsync(60));
  expect(heights()[0]).toBeGreaterThan(4);
  expect(heights()[0]).toBeLessThan(8);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(heights()).toEqual([8, 8, 8, 8]);
});
