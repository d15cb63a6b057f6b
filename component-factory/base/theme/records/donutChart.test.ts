/*
 * Checks that ring measures scale with the chart, and that a segment's state picks its width,
 * colour and visibility.
 */
import { donutChartTheme } from './donutChart.ts';

const { getGraphProps, getSegmentProps } = donutChartTheme({
  background: 'green',
  enabled: ['red', 'blue'],
  notEnabled: ['white', 'black'],
});
/**
 * The base case; each row below overrides only the fields it tests.
 */
const segment = { index: 0, size: 200, isEnabledColor: true, isHighlightedStroke: false, isRemainder: false };

test('a ring grows with its chart', () =>
  expect(getGraphProps(200)).toEqual({ background: 'green', backgroundWidth: 11, segmentGap: 6, strokeWidth: 18, additionalSvgSize: 8 }));

// Index 3 in a list of two wraps to 3 % 2 = 1, hence black. Highlighting widens the stroke from 9%
// to 13% of 200.
test.each([
  [{}, { strokeWidth: 18, color: 'red', render: true }],
  [{ isHighlightedStroke: true }, { strokeWidth: 26, color: 'red', render: true }],
  [
    { index: 3, isEnabledColor: false },
    { strokeWidth: 18, color: 'black', render: true },
  ],
  [{ isRemainder: true }, { strokeWidth: 18, color: 'red', render: false }],
])('a segment %j', (state, look) => expect(getSegmentProps({ ...segment, ...state })).toEqual(look));
