/*
 * Checks what `DonutChart` hands to the ring below it, not what appears on screen. The ring is
 * replaced by a stub that draws nothing, and `ringOf` reads the stub's last props and asks
 * `onSegment` about each value, the added rest included.
 */
import { render } from '@testing-library/react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { CircleGraph } from '#circle-graph/index.ts';
import { DonutChart, type DonutChartProps } from './index.ts';

jest.mock('#circle-graph/index.ts', () => ({ CircleGraph: jest.fn(() => null) }));

/** What the ring is asked to draw. */
const ringOf = async (props: Partial<DonutChartProps>) => {
  await render(<DonutChart size={200} data={[50, 30, 20]} {...props} />, { wrapper });
  const { data, onSegment } = jest.mocked(CircleGraph).mock.lastCall![0];
  return { data, segments: data.map((_, index) => onSegment?.(index)) };
};

// With values that sum to 100, a total of 200 leaves a rest of 100, and a total of 90 leaves none,
// as the rest can't fall below 0. A remainder of 0 counts as not given, so a total of 150 decides
// and leaves 50.
test.each<[Partial<DonutChartProps>, readonly number[]]>([
  [{ total: 200 }, [50, 30, 20, 100]],
  [{ total: 90 }, [50, 30, 20]],
  [{ total: 200, remainder: 10 }, [50, 30, 20, 10]],
  [{ total: 150, remainder: 0 }, [50, 30, 20, 50]],
  [{ data: [], total: 10 }, [10]],
])('%j: the rest has its place in the ring, and isn’t drawn', async (props, data) => {
  const ring = await ringOf(props);
  const drawn = props.data ?? [50, 30, 20];
  expect([ring.data, ring.segments.filter((segment) => segment?.render).length]).toEqual([data, drawn.length]);
});

// Later sources win: the theme's widths, here 18 and 26 for a highlighted arc, then `strokeWidth`,
// which evens out the highlight, then the owner's `onSegment`.
test.each<[Partial<DonutChartProps>, number[]]>([
  [{ selectedSegment: 2 }, [18, 18, 26]],
  [{ hoveredSegment: 1 }, [18, 26, 18]],
  [{ selectedSegment: 2, strokeWidth: 10 }, [10, 10, 10]],
  [{ strokeWidth: 10, onSegment: () => ({ strokeWidth: 4 }) }, [4, 4, 4]],
])('%j: arcs are %j wide', async (props, widths) => {
  expect((await ringOf(props)).segments.map((segment) => segment?.strokeWidth)).toEqual(widths);
});
