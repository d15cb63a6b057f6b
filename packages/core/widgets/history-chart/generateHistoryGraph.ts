/** A day of a history. A day to come has no amount spent. */
export type HistoryPoint = { mark?: boolean; averageAmount?: number | null; spentAmount?: number | null };

/** Lengths in pixels of the drawing. */
export type HistoryGraphOptions = {
  containerWidth: number;
  svgHorizontalPadding: number;
  /** The baseline of the curves. */
  yHeight: number;
  /** Nothing is drawn above it. */
  yRangeMax: number;
  /** The days at the left and the right edge; the first and the last when absent. */
  xMinValue?: number;
  xMaxValue?: number;
};

type Place = { x: number; y: number };
type LineArea = { line: { path: string }; area: { path: string } };
export type HistoryGraph = {
  averageLineArea: LineArea;
  spentLineArea: LineArea;
  averageMarks: Place[];
  spentMarks: Place[];
  /** The height of the highest average. */
  maxAverageY: number;
};

/** The highest amount leaves room for a label above it. */
const HEADROOM = 1.1;

const slope = (from: Place, to: Place) => (to.y - from.y) / (to.x - from.x);

/** The curve's slope at a place: level where it turns, so that it never passes an amount. */
const toTangent = (place: Place, index: number, places: readonly Place[]): number => {
  const [before, after] = [places[index - 1], places[index + 1]];
  const [from, to] = [before && slope(before, place), after && slope(place, after)];
  if (from === undefined || to === undefined) return from ?? to ?? 0;
  return from * to > 0 ? (2 * from * to) / (from + to) : 0;
};

const curve = (places: readonly Place[]): string => {
  const tangents = places.map(toTangent);
  const steps = places.map(({ x, y }, index) => {
    const before = places[index - 1];
    if (!before) return `M${x},${y}`;
    const third = (x - before.x) / 3;
    const [leaving = 0, arriving = 0] = tangents.slice(index - 1);
    return `C${before.x + third},${before.y + third * leaving} ${x - third},${y - third * arriving} ${x},${y}`;
  });
  return steps.join('');
};

const lineArea = (places: readonly Place[], baseline: number): LineArea => {
  const path = curve(places);
  const [first, last] = [places[0], places.at(-1)];
  return { line: { path }, area: { path: first && last ? `${path}L${last.x},${baseline}L${first.x},${baseline}Z` : '' } };
};

/** The curves of a history, from its first day at the left to its last at the right. */
export const generateHistoryGraph = ({
  data: { points },
  containerWidth,
  svgHorizontalPadding,
  yHeight,
  yRangeMax,
  xMinValue = 0,
  xMaxValue = points.length - 1,
}: HistoryGraphOptions & { data: { points: readonly HistoryPoint[] } }): HistoryGraph => {
  const highest = Math.max(0, ...points.flatMap(({ averageAmount, spentAmount }) => [averageAmount || 0, spentAmount || 0])) || 1;
  const dayWidth = (containerWidth - 2 * svgHorizontalPadding) / Math.max(1, xMaxValue - xMinValue);

  const placesOf = (amount: 'averageAmount' | 'spentAmount') =>
    points.flatMap(({ mark, [amount]: value }, day) => {
      if (typeof value !== 'number' || Number.isNaN(value)) return [];
      const height = (Math.max(0, value) / (highest * HEADROOM)) * (yHeight - yRangeMax);
      return [{ mark, x: svgHorizontalPadding + (day - xMinValue) * dayWidth, y: yHeight - height }];
    });
  const marksOf = (places: ReturnType<typeof placesOf>) => places.filter(({ mark }) => mark).map(({ x, y }) => ({ x, y }));

  const [average, spent] = [placesOf('averageAmount'), placesOf('spentAmount')];
  return {
    averageLineArea: lineArea(average, yHeight),
    spentLineArea: lineArea(spent, yHeight),
    averageMarks: marksOf(average),
    spentMarks: marksOf(spent),
    maxAverageY: Math.min(yHeight, ...average.map(({ y }) => y)),
  };
};
