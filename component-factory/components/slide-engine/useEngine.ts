import { type RunOptions, type SpringValue, useHandler, useSpringValue } from '@component-factory/base';
import { useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import {
  boundOffset,
  edgesAt,
  glideOf,
  keepPlace,
  keptVelocity,
  nearestTurn,
  neighbour,
  offsetOf,
  placeAt,
  type Row,
  slideAfter,
} from './row.ts';
import type { MotionOptions } from './types.ts';
import { useReports } from './useReports.ts';
import { type Drag, useRowGesture } from './useRowGesture.ts';

type Movement = {
  /** The slide that is meant; else the offset says it. */
  slide?: number;
  immediate?: boolean;
  /** Pixels a second. */
  velocity?: number;
  isSilent?: boolean;
};

/** A value's runs, and whether one is under way. One that a finger stops counts until the next one has ended. */
const useRun = (value: SpringValue) => {
  const isMoving = useRef(false);
  const run = async (target: RunOptions & { to: number }) => {
    isMoving.current = true;
    const { finished } = await value.start(target);
    if (finished) isMoving.current = false;
  };
  return { isMoving, run };
};

/** Moves the row as the finger and its owner want it, and tells where it goes. */
export const useEngine = ({
  row,
  isMeasured,
  ref,
  snap = false,
  momentumMultiplier = 0,
  intentionalDragThreshold = 20,
  rubberbandElasticity = 0.1,
  pressToSlide = false,
  initialIndex = 0,
  onItemPress,
  ...reports
}: MotionOptions & { row: Row; isMeasured: boolean }) => {
  const first = typeof initialIndex === 'number' ? { index: initialIndex } : initialIndex;
  /** Where the row rests or is heading; without an offset until it has been measured. */
  const [place, setPlace] = useState<{ index: number; offset?: number }>({ index: first.index });
  const { index, offset = 0 } = place;
  const isReady = place.offset !== undefined;

  const OffsetX = useSpringValue(0);
  const { run, isMoving } = useRun(OffsetX);
  const isSilent = useRef(false);
  const moveTo = (target: number, { slide, immediate, velocity = 0, ...movement }: Movement = {}) => {
    if (!isReady) return;
    const { turn, ...next } = placeAt(row, target, slide);
    isSilent.current = movement.isSilent ?? false;
    setPlace(next);
    const from = turn === 0 ? undefined : Number(OffsetX.source.get()) + turn;
    void run({ from, to: next.offset, immediate, config: velocity === 0 ? undefined : { velocity: velocity / 1000 } });
  };
  const step = useHandler((by: 1 | -1) => moveTo(offsetOf(row, neighbour(row, offset, by))));

  const release = useHandler(({ from, travel, velocity, heading }: Drag) => {
    if (travel === 0 && !isMoving.current) return;
    const left = from + travel;
    const isShort = snap && Math.abs(travel) < intentionalDragThreshold;
    if (isShort && !isMoving.current) {
      void run({ to: offset });
      return;
    }
    const slide = isShort ? slideAfter(row, from, 0) : slideAfter(row, left, heading);
    const target = snap ? offsetOf(row, slide) : boundOffset(row, left + glideOf(velocity, momentumMultiplier));
    moveTo(target, { velocity: keptVelocity(velocity, target - left) });
  });
  const gesture = useRowGesture({ row, offset: OffsetX, elasticity: rubberbandElasticity, onRelease: release });

  const press = useHandler((pressedItemIndex: number) => {
    const slide = nearestTurn(row, offset, pressedItemIndex);
    if (pressToSlide && !isMoving.current) moveTo(offsetOf(row, slide), { slide });
    onItemPress?.({ currentIndex: index, pressedItemIndex });
  });
  useImperativeHandle(ref, () => ({
    reinitialize: () => setPlace({ index }),
    next: () => step(1),
    previous: () => step(-1),
    goTo: ({ index: aim, animated = true, centered }) => {
      const slide = nearestTurn(row, offset, aim);
      moveTo(offsetOf(row, slide, centered), { slide, immediate: !animated, isSilent: true });
    },
    move: (delta) => moveTo(Number(OffsetX.source.get()) + delta),
  }));

  const laidOut = useRef(row);
  const settle = useEffectEvent(() => {
    const before = laidOut.current;
    laidOut.current = row;
    if (place.offset !== undefined) {
      const kept = keepPlace(before, row, { index, offset });
      if (kept.index === index && kept.offset === offset) return;
      setPlace(kept);
      void run({ to: kept.offset, immediate: true });
    } else if (isMeasured) {
      const { turn: _turn, ...next } = placeAt(row, offsetOf(row, index, first.centered), index);
      setPlace(next);
      void run({ to: next.offset, immediate: true });
    }
  });
  useLayoutEffect(() => settle(), [row, isMeasured, isReady]);

  useReports({ index, edges: edgesAt(row, offset), isReady, isSilent: () => isSilent.current }, reports);
  return { place: { index, offset, isReady }, OffsetX, gesture, step, press };
};
