import { sum } from 'es-toolkit';

/** Shares a length out by weight. Short shares get the minimum; the longer ones make up for it alike, and may end below it. */
export const distributeWeights = (weights: readonly number[], minimum: number, total: number): number[] => {
  const whole = sum(weights);
  if (!(whole > 0)) return weights.map(() => 0);
  const lengths = weights.map((weight) => Math.max(minimum, (weight / whole) * total));
  const isLong = (length: number) => length > minimum;
  const excess = (sum(lengths) - total) / lengths.filter(isLong).length;
  return lengths.map((length) => (isLong(length) ? length - excess : length));
};

/** Where each length begins when they follow one another, and where the last one ends; all moved by half the offset. */
export const incrementSum = (lengths: readonly number[], offset: number): number[] => {
  let reached = offset / 2;
  return [reached, ...lengths.map((length) => (reached += length))];
};
