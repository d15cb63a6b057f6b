import { useHandler, useSpringValue, useSyncedState, useValueChangeReaction } from '@component-factory/base';
import { useEffect, useState } from 'react';
import {
  getRangePercentageByValue,
  getValueByStep,
  indexOfMark,
  PERCENTAGE_DECIMAL_PRECISION,
  type Range,
  type SliderMark,
  valueAt,
} from './values.ts';

export type SliderChoice = {
  minValue?: number;
  maxValue?: number;
  /** With marks, that of the chosen one. */
  value?: number;
  step?: number;
  /** The chosen value as a percentage of the range, also told when the owner changes it. */
  onChangePercent?: (percent: number) => void;
  /** The same, from 0 to 1. */
  onChangePercentage?: (fraction: number) => void;
} & (
  | { marks?: undefined; onChangeValue?: (value: number) => void }
  /** The only values that there are, in place of a range. */
  | { marks: readonly SliderMark[]; onChangeValue?: (mark: SliderMark) => void }
);

/** The value that the customer chooses. Marks are a range, too: that of their places in the list. */
export const useSlider = (choice: SliderChoice) => {
  const { minValue = 0, maxValue = 100, value = minValue, step = 1, marks } = choice;
  const range: Range = marks ? { min: 0, max: marks.length - 1, step: 1 } : { min: minValue, max: maxValue, step };
  const wanted = marks ? indexOfMark(marks, value) : getValueByStep(value, range);
  const [{ chosen }, setChosen] = useSyncedState({ chosen: wanted, range });
  const [width, setWidth] = useState(0);

  const fraction = getRangePercentageByValue(chosen, range);
  /** Also follows the finger, on the UI thread. */
  const progress = useSpringValue(fraction);
  useEffect(() => void progress.start({ to: fraction, immediate: true }), [progress, fraction]);

  const reportPlace = (next: number) => {
    const place = getRangePercentageByValue(next, range);
    choice.onChangePercent?.(Number((100 * place).toFixed(PERCENTAGE_DECIMAL_PRECISION)));
    choice.onChangePercentage?.(place);
  };
  useValueChangeReaction({ width, value, range, marks }, () => {
    if (width > 0) reportPlace(wanted);
  });

  const choose = useHandler((wish: number) => {
    const next = getValueByStep(wish, range);
    setChosen({ chosen: next, range });
    if (!choice.marks) choice.onChangeValue?.(next);
    else if (choice.marks[next]) choice.onChangeValue?.(choice.marks[next]);
    reportPlace(next);
  });
  const chooseAt = useHandler((place: number) => choose(valueAt(place, range)));
  return { range, chosen, fraction, progress, width, setWidth, choose, chooseAt };
};
