import { generateHistoryGraph, type HistoryPoint } from './generateHistoryGraph.ts';

const OPTIONS = { containerWidth: 300, svgHorizontalPadding: 0, yHeight: 280, yRangeMax: 10 };
const graphOf = (points: HistoryPoint[], options = {}) => generateHistoryGraph({ ...OPTIONS, ...options, data: { points } });
const day = (averageAmount: number, spentAmount?: number | null, mark = false): HistoryPoint => ({ averageAmount, spentAmount, mark });

test('days stand evenly between the edges, amounts between the baseline and the top', () => {
  const { spentMarks, averageMarks, maxAverageY } = graphOf([day(0, 0), day(50, 100, true), day(55, null), day(110, null)]);
  const heightOf = (amount: number) => 280 - (amount / 110 / 1.1) * 270;
  expect(spentMarks).toEqual([{ x: 100, y: heightOf(100) }]);
  expect(averageMarks).toEqual([{ x: 100, y: heightOf(50) }]);
  expect(maxAverageY).toBeCloseTo(heightOf(110));
});

test('room at an edge keeps its mark in view', () => {
  const points = [day(0, 0, true), day(10, null), day(20, null)];
  expect(graphOf(points, { xMinValue: -2 }).spentMarks[0]?.x).toBe(150);
});

test('a curve ends with the amounts, and its area at the baseline', () => {
  const { spentLineArea } = graphOf([day(10, 10), day(20, 20), day(30, null)]);
  expect(spentLineArea.line.path).toMatch(/^M0,[\d.]+C[^C]+ 150,[\d.]+$/);
  expect(spentLineArea.area.path).toBe(`${spentLineArea.line.path}L150,280L0,280Z`);
});

test('a curve never passes an amount on its way to the next', () => {
  const { path } = graphOf([day(0), day(0), day(100), day(100), day(20)]).averageLineArea.line;
  const heights = [...path.matchAll(/,([\d.]+)/g)].map(([, y]) => Number(y));
  expect(Math.max(...heights)).toBe(280);
  expect(Math.min(...heights)).toBeCloseTo(280 - 270 / 1.1);
});

test.each<[string, HistoryPoint[]]>([
  ['no days', []],
  ['a single one', [day(0, 0, true)]],
  ['no amounts', [{ mark: true }]],
  ['a day whose amounts nobody knows', [day(10, 10), day(Number.NaN, Number.NaN, true), day(20, 20)]],
])('%s can be drawn', (_, points) => {
  expect(JSON.stringify(graphOf(points))).not.toMatch(/null|NaN|Infinity/);
});
