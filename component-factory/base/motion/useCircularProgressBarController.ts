/*
 * Animates the dash offset of a progress ring. The ring's size and thickness give its
 * circumference, percentages are turned into offsets on that length, and a spring value runs from
 * one offset to another. A run starts after mounting and again when the target offset changes; the
 * returned controls start, pause, resume or stop it by hand.
 */
import { useEffect, useEffectEvent } from 'react';
import type { RunEvents } from './types.ts';
import { useSpringValue } from './useSpringValue.ts';

/** Percentages. */
type Progress = { start?: number; end?: number };
type CircularProgressOptions = {
  duration?: number;
  /** The dash offset to reach, in place of the one of `progress`. */
  offset?: number;
  events?: {
    onStart?: RunEvents['onStart'];
    onResume?: RunEvents['onResume'];
    onPause?: RunEvents['onPause'];
    onEnd?: RunEvents['onRest'];
  };
  progress?: Progress;
  circleConfigs: { size: number; thickness?: number };
};

export const ringGeometry = ({ size, thickness = 2 }: CircularProgressOptions['circleConfigs']) => {
  const center = size / 2;
  // A stroke is drawn half to each side of its path, so half the thickness comes off to keep the
  // outer edge within `size`.
  const radius = center - thickness / 2;
  const circumference = 2 * Math.PI * radius;
  // The offset is the part left undrawn. With size 42 and thickness 2 the radius is 20 and the
  // circumference about 125.66, so 75 percent gives about 31.4; a missing percentage counts as 0
  // and leaves the ring empty.
  const dashOffset = (percentage = 0) => ((100 - percentage) / 100) * circumference;
  return { center, radius, circumference, dashOffset };
};

/** Draws a ring open from one percentage to another. */
export const useCircularProgressBarController = ({ duration, offset, events, progress, circleConfigs }: CircularProgressOptions) => {
  const { center, radius, circumference, dashOffset } = ringGeometry(circleConfigs);
  const target = offset || (progress && dashOffset(progress.end));
  const StrokeDashoffset = useSpringValue(circumference, {
    config: { duration: duration ?? 0 },
    onStart: events?.onStart,
    onResume: events?.onResume,
    onPause: events?.onPause,
    onRest: events?.onEnd,
  });

  const start = ({ progress: from, immediate }: { progress?: Progress; immediate?: boolean } = {}) => {
    // With neither an offset nor progress there is nowhere to go, and both the effect and a
    // caller's `start` do nothing.
    if (target === undefined) return;
    void StrokeDashoffset.start({ from: dashOffset(from?.start), to: target, immediate });
  };
  const follow = useEffectEvent(() => start({ progress }));
  // Only a new target starts a run by itself; a changed start percentage is picked up with the
  // next one, since the effect event reads the latest `progress`.
  useEffect(() => follow(), [target]);

  return {
    StrokeDashoffset,
    controls: {
      start,
      resume: () => StrokeDashoffset.resume(),
      pause: () => StrokeDashoffset.pause(),
      stop: () => StrokeDashoffset.stop(),
    },
    circleProps: { center, radius, circumference },
  };
};
