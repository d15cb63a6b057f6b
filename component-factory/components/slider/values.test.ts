import { getRangePercentageByValue, getValueByStep, indexOfMark, type Range, valueAt } from './values.ts';

test.each<[number, Range, number]>([
  [52.4, { min: 0, max: 100, step: 5 }, 50],
  [0.31, { min: 0, max: 1, step: 0.1 }, 0.3],
  [9, { min: 1, max: 10, step: 4 }, 9],
  [9.8, { min: 1, max: 10, step: 4 }, 10],
  [400, { min: 0, max: 100, step: 30 }, 100],
  [-4, { min: 0, max: 100, step: 5 }, 0],
  [3.7, { min: 0, max: 10, step: 0 }, 3.7],
])('%d in %j is %d', (value, range, expected) => {
  expect(getValueByStep(value, range)).toBe(expected);
});

test('a range whose ends are equal has one value, at its beginning', () => {
  const range = { min: 5, max: 5, step: 1 };
  expect([getRangePercentageByValue(5, range), valueAt(0.7, range)]).toEqual([0, 5]);
});

test('the nearest mark stands for a value, in whatever order they are', () => {
  const marks = [{ value: 100 }, { value: 10 }, { value: 50 }];
  expect([indexOfMark(marks, 40), indexOfMark(marks, 1000), indexOfMark([], 1)]).toEqual([2, 0, 0]);
});
