import { useHandler } from '@component-factory/base';
import { clamp } from 'es-toolkit';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CarouselRef } from 'react-native-reanimated-carousel';

export type TurningOptions = {
  ref?: RefObject<CarouselRef | null>;
  /** The page to start at. */
  initialItem?: number;
  /** The page to show; a new one turns the pages there. */
  selectedIndex?: number;
  /** Told each page that has come to rest. */
  onChange?: (index: number) => void;
};

/** Which page the carousel rests on. Its owner turns it by another `selectedIndex`, or through its reference. */
export const useTurning = (count: number, { ref, initialItem, selectedIndex, onChange }: TurningOptions) => {
  const start = initialItem ?? selectedIndex ?? 0;
  const [index, setIndex] = useState(count > 0 ? clamp(start, 0, count - 1) : start);
  const ownEngine = useRef<CarouselRef>(null);
  const engine = ref ?? ownEngine;

  const turnTo = useEffectEvent((page: number) => engine.current?.scrollTo({ index: page }));
  useEffect(() => {
    if (selectedIndex !== undefined) turnTo(selectedIndex);
  }, [selectedIndex]);
  const rest = useHandler((page: number) => {
    setIndex(page);
    onChange?.(page);
  });

  // With fewer pages, the last one takes the place of a page that is gone.
  const last = count - 1;
  const settle = useEffectEvent(() => {
    if (last >= 0 && index > last) rest(last);
  });
  useEffect(() => settle(), [last]);
  return { engine, index, rest };
};
