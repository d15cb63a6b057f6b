/*
 * Checks how a running count of parts is placed in a step, turned into a rounded fill, and held
 * within its ends.
 */
import { clampSubStep, fillOfSubStep, findSubStep } from './subSteps.ts';

const CONFIG = { maxWidth: 80, roundingMultiple: 5 };
const fillsOf = (steps: readonly number[], count: number) =>
  Array.from({ length: count }, (_, subStep) => {
    const { step, reached } = findSubStep(subStep, steps);
    return [step, fillOfSubStep(reached, steps[step]!, CONFIG)];
  });

test('each part fills its share of a step, and a step without parts is passed over', () => {
  // Three parts under a maximum of 80 come to 26.7, 53.3 and 80, which round to 25, 55 and 80 in
  // multiples of 5.
  const expected = [25, 55, 80].map((fill) => [0, fill]);
  expect(fillsOf([3, 2], 5)).toEqual([...expected, [1, 40], [1, 80]]);
  expect(fillsOf([3, 0, 2], 5)).toEqual([...expected, [2, 40], [2, 80]]);
  expect(fillsOf([6], 6).map(([, fill]) => fill)).toEqual([15, 25, 40, 55, 65, 80]);
});

test.each([
  [-1, 0],
  [9, 4],
  [Number.NaN, 0],
  [3, 3],
])('part %d is held at %d', (subStep, held) => expect(clampSubStep(subStep, [3, 2])).toBe(held));
