import { minBy } from 'es-toolkit';
import { type ComponentRef, useMemo, useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import type { StepByStepItem } from '#messages/index.ts';

/** The slide of each step: its own picture, else the latest before it. */
export const slidesOf = (steps: readonly StepByStepItem[]): number[] => {
  let pictures = 0;
  return steps.map(({ image }) => {
    if (image) pictures += 1;
    return Math.max(0, pictures - 1);
  });
};

/** Keeps the list of steps and their pictures together: whichever is moved takes the other along. */
export const useStepsScroll = (steps: readonly StepByStepItem[]) => {
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const tops = useRef<number[]>([]);
  const [slide, setSlide] = useState(0);
  const slides = useMemo(() => slidesOf(steps), [steps]);

  const showStep = (position: number) => list.current?.scrollTo({ y: tops.current[position] ?? 0, animated: true });
  const measureRow = (position: number) => (event: LayoutChangeEvent) => {
    tops.current[position] = event.nativeEvent.layout.y;
  };
  const showStepOf = (next: number) => {
    if (next === slide) return;
    setSlide(next);
    showStep(slides.findIndex((of, position) => of === next && steps[position]?.image));
  };
  const snap = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const y = Math.floor(nativeEvent.contentOffset.y);
    const nearest = minBy([...tops.current.entries()], ([, top]) => Math.abs(top - y));
    if (!nearest) return;
    const [position] = nearest;
    showStep(position);
    setSlide(slides[position] ?? 0);
  };
  return { list, slide, measureRow, showStepOf, snap };
};
