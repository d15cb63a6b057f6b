import { minBy } from 'es-toolkit';

export type Range = { min: number; max: number; step: number };
/** A value that a slider with marks can take. They stand at equal distances, whatever their values. */
export type SliderMark = { value: number };

export const PERCENTAGE_DECIMAL_PRECISION = 2;

/** Keeps decimal steps free of the traces of binary arithmetic. */
const tidy = (value: number): number => {
  'worklet';
  return Number(value.toPrecision(12));
};

/** The nearest value that the range allows: a step from its lower end, or its upper end. */
export const getValueByStep = (value: number, { min, max, step }: Range): number => {
  'worklet';
  const inside = Math.max(min, Math.min(max, value));
  if (!(step > 0)) return inside;
  const stepped = tidy(min + Math.round((inside - min) / step) * step);
  return max - inside < Math.abs(stepped - inside) ? max : stepped;
};

/** A value's place in the range, from 0 to 1. */
export const getRangePercentageByValue = (value: number, { min, max }: Range): number => {
  'worklet';
  return max > min ? Math.max(0, Math.min(1, (value - min) / (max - min))) : 0;
};

/** The value at a place of the range. */
export const valueAt = (fraction: number, range: Range): number => {
  'worklet';
  return getValueByStep(range.min + fraction * (range.max - range.min), range);
};

/** Which mark stands for a value. */
export const indexOfMark = (marks: readonly SliderMark[], value: number): number => {
  const nearest = minBy([...marks], (mark) => Math.abs(mark.value - value));
  return nearest ? marks.indexOf(nearest) : 0;
};
