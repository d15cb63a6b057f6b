import { BARS_HEIGHT } from './BarAreaChartConstants.ts';
import { formatNumber } from './formatNumber.ts';
import { findMean, generateChartValues } from './generateChartValues.ts';
import { markerPath } from './markerPath.ts';

test.each([
  [0, '0'],
  [-12.5, '-12'],
  [999.2, '1000'],
  [1000, '1000'],
  [1001, '1,1 K'],
  [2000, '2 K'],
  [1_000_000, '1000 K'],
  [1_000_001, '1,1 M'],
  [2_500_000, '2,5 M'],
])('%d is written %s beside the lines', (value, text) => expect(formatNumber(value, 'pt-BR')).toBe(text));

test('a bar reaches the line that its amount is written at, and what is due stands on top', () => {
  const bars = [{ y: 100, extraData: { y: 300 } }, { y: 400 }, { extraData: { y: 25 } }, { y: -3 }, { y: Number.NaN }];
  const { data, ...lines } = generateChartValues(bars, findMean(bars));
  expect(lines).toEqual({ yMaxValue: 400, yMeanValue: 100, yMinValue: 0 });
  expect(data.map(({ y }) => y)).toEqual([BARS_HEIGHT / 2, BARS_HEIGHT, 0, 0, 0]);
  expect(data.map(({ y2 }) => y2)).toEqual([BARS_HEIGHT, 0, BARS_HEIGHT / 4, 0, 0]);
});

test.each([
  [4, 'a2 2'],
  [100, 'a6 6'],
])('a bar %d high has shoulders %j', (height, corner) => {
  expect(markerPath({ left: 0, width: 20, height, radius: 6 })).toContain(corner);
});

test('nothing is drawn for no amount', () => expect(markerPath({ left: 0, width: 20, height: 0, radius: 6 })).toBe(''));
