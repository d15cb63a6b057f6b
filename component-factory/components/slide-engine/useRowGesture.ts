import { createRubberband, type SpringValue, takeTouch } from '@component-factory/base';
import { useMemo } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { cancelAnimation, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { Row } from './row.ts';

export type Drag = {
  /** The row's offset when it was touched. */
  from: number;
  /** How far the finger went; 0 after a mere touch. */
  travel: number;
  /** Pixels a second. */
  velocity: number;
  /** Below 0 when the finger last moved to the left, above 0 to the right. */
  heading: number;
};

type GestureOptions = { row: Row; offset: SpringValue; elasticity: number; onRelease: (drag: Drag) => void };

/** The row stops when it is touched, and follows the finger. */
export const useRowGesture = ({ row, offset: { source }, elasticity, onRelease }: GestureOptions) => {
  const { infinite, clampOffset } = row;
  const pull = useMemo(() => createRubberband([clampOffset.MAX, clampOffset.MIN], elasticity), [clampOffset, elasticity]);
  const drag = useSharedValue<Drag>({ from: 0, travel: 0, velocity: 0, heading: 0 });

  return usePanGesture({
    testID: 'carousel',
    activeOffsetX: [-10, 10],
    failOffsetY: [-10, 10],
    onBegin: () => {
      'worklet';
      cancelAnimation(source);
      drag.set({ from: Number(source.get()), travel: 0, velocity: 0, heading: 0 });
    },
    onUpdate: ({ translationX, velocityX }) => {
      'worklet';
      const { from, heading } = drag.get();
      drag.set({ from, travel: translationX, velocity: velocityX, heading: Math.sign(velocityX) || heading });
      source.set(infinite ? from + translationX : pull(from + translationX));
    },
    onDeactivate: ({ velocityX }) => {
      'worklet';
      takeTouch();
      drag.set({ ...drag.get(), velocity: velocityX });
    },
    onFinalize: () => {
      'worklet';
      scheduleOnRN(onRelease, drag.get());
    },
  });
};
