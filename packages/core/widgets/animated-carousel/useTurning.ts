import { useHandler } from '@component-factory/base';
import { clamp } from 'es-toolkit';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import type { CarouselRef } from 'react-native-reanimated-carousel';

export type TurningOptions = {
  ref?: Ref<CarouselRef>;
  /** The page to start at. */
  initialItem?: number;
  /** The page to show; a new one turns the pages there. */
  selectedIndex?: number;
  /** Told each page that comes to the middle, but not those on the way to a chosen one, or while a finger holds them. */
  onChange?: (index: number) => void;
};

/** Which page is nearest the middle. The carousel's owner chooses another by `selectedIndex`, or through its reference. */
export const useTurning = (count: number, { ref, initialItem, selectedIndex, onChange }: TurningOptions) => {
  const start = initialItem ?? selectedIndex ?? 0;
  const [index, setIndex] = useState(count > 0 ? clamp(start, 0, count - 1) : start);
  const engine = useRef<CarouselRef>(null);
  /** What moves the pages. While nothing does, they are at most laid out anew. */
  const mover = useRef<'finger' | 'flick' | 'owner'>(undefined);
  /** The page that the owner knows of; none since the pages were taken to another one. */
  const told = useRef<number | undefined>(index);

  /** In a ring, places count on and on. */
  const show = (place: number) => {
    if (count === 0) return;
    const page = ((Math.round(place) % count) + count) % count;
    setIndex(page);
    if (mover.current === 'finger' || mover.current === 'owner' || page === told.current) return;
    told.current = page;
    onChange?.(page);
  };
  const follow = useHandler((place: number) => {
    if (mover.current) show(place);
  });
  const hold = useHandler(() => {
    mover.current = 'finger';
  });
  const release = useHandler(() => {
    mover.current = 'flick';
  });
  const take = useHandler(() => {
    mover.current = 'owner';
    told.current = undefined;
  });
  const rest = useHandler((place: number) => {
    mover.current = undefined;
    show(place);
  });

  const turnTo = useEffectEvent((page: number) => {
    if (page !== index) engine.current?.scrollTo({ index: page });
    else told.current = page;
  });
  useEffect(() => {
    if (selectedIndex !== undefined) turnTo(selectedIndex);
  }, [selectedIndex]);
  useImperativeHandle(
    ref,
    () => ({
      next: (options) => engine.current?.next(options),
      prev: (options) => engine.current?.prev(options),
      scrollTo: (options) => engine.current?.scrollTo(options),
      getCurrentIndex: () => index,
    }),
    [index],
  );

  // With fewer pages, the last one takes the place of a page that is gone.
  const last = count - 1;
  const settle = useEffectEvent(() => {
    if (last >= 0 && index > last) rest(last);
  });
  useEffect(() => settle(), [last]);
  return { engine, index, follow, hold, release, take, rest };
};
