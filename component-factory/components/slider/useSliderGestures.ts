import type { SpringValue } from '@component-factory/base';
import { useState } from 'react';
import { usePanGesture, useTapGesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { getRangePercentageByValue, type Range, valueAt } from './values.ts';

type GesturesOptions = {
  disabled: boolean;
  range: Range;
  /** Of the whole bar. */
  width: number;
  /** Follows the finger from value to value. */
  progress: SpringValue;
  /** Told the place on the bar, from 0 to 1, once the finger is lifted. */
  onChoose: (fraction: number) => void;
};

/** The handle is held and dragged, the bar is tapped. */
export const useSliderGestures = ({ disabled, range, width, progress: { source }, onChoose }: GesturesOptions) => {
  const [isHeld, setHeld] = useState(false);
  const touched = useSharedValue({ x: 0, fraction: 0 });

  const drag = usePanGesture({
    testID: 'slider-drag',
    enabled: !disabled,
    activeOffsetX: [-2, 2],
    failOffsetY: [-10, 10],
    onBegin: ({ absoluteX }) => {
      'worklet';
      touched.set({ x: absoluteX, fraction: Number(source.get()) });
      scheduleOnRN(setHeld, true);
    },
    onUpdate: ({ absoluteX }) => {
      'worklet';
      const { x, fraction } = touched.get();
      source.set(getRangePercentageByValue(valueAt(fraction + (absoluteX - x) / width, range), range));
    },
    onDeactivate: () => {
      'worklet';
      scheduleOnRN(onChoose, Number(source.get()));
    },
    onFinalize: () => {
      'worklet';
      scheduleOnRN(setHeld, false);
    },
  });
  const tap = useTapGesture({
    testID: 'slider-tap',
    enabled: !disabled,
    onActivate: ({ x }) => {
      'worklet';
      scheduleOnRN(onChoose, x / width);
    },
  });
  return { drag, tap, isHeld };
};
