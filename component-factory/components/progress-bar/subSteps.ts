import { clamp, sum } from 'es-toolkit';

type Place = {
  /** The step that the part belongs to. */
  step: number;
  /** How many parts of that step have been reached, this one among them. */
  reached: number;
};

export const clampSubStep = (subStep: number, steps: readonly number[]): number =>
  Number.isNaN(subStep) ? 0 : clamp(subStep, 0, Math.max(0, sum(steps) - 1));

export const findSubStep = (subStep: number, steps: readonly number[]): Place => {
  let before = 0;
  let step = 0;
  while (step < steps.length - 1 && subStep >= before + (steps[step] ?? 0)) before += steps[step++] ?? 0;
  return { step, reached: subStep + 1 - before };
};

/** Per cent. A step is shown full only once the next one has begun. */
export const fillOfSubStep = (
  reached: number,
  parts: number,
  { maxWidth, roundingMultiple }: { maxWidth: number; roundingMultiple: number },
) => (parts > 0 ? Math.round((reached * maxWidth) / parts / roundingMultiple) * roundingMultiple : 100);
