import { type AnimatableValue, SpringValue, useHandler, useIsFirstRender } from '@component-factory/base';
import { isEqual } from 'es-toolkit';
import { useEffect, useRef, useState } from 'react';
import { toEasing } from './toEasing.ts';
import type { AnimationProps, AnimationTarget, GenericKey, Targets, TransformKey } from './types.ts';

type Key = GenericKey | TransformKey;
export type MovingValues = { [K in Key]?: SpringValue<AnimatableValue> };

const USUAL_DURATION = 300;
/** Where an element stands that nothing has moved yet. */
const AT_REST: { [K in Key]?: number } = { opacity: 1, scale: 1, scaleY: 1, rotate: 0, translateX: 0, translateY: 0 };

const entriesOf = (targets: Targets) => Object.entries(targets) as [Key, AnimationTarget | undefined][];

/** An animated value for each key that has had a target. It stands at its first target and runs to every later one. */
export const useMovingValues = (targets: Targets, { paused = false, onAnimationEnd }: AnimationProps): MovingValues => {
  const isFirst = useIsFirstRender();
  const [values] = useState<MovingValues>({});
  for (const [key, target] of entriesOf(targets)) {
    if (target) values[key] ??= new SpringValue<AnimatableValue>((isFirst ? undefined : AT_REST[key]) ?? target.value);
  }

  const report = useHandler((finished: boolean) => onAnimationEnd?.(finished));
  const followed = useRef({ targets, paused });
  useEffect(() => {
    const last = followed.current;
    followed.current = { targets, paused };
    for (const [key, target] of entriesOf(targets)) {
      const value = values[key];
      if (!value || !target) continue;
      const isNew = last.paused || !isEqual(last.targets[key], target);
      const { value: to, duration = USUAL_DURATION, delay, easing } = target;
      if (paused || (isNew && value.get() === to)) value.stop();
      else if (isNew) {
        const config = { duration, easing: toEasing(easing), essential: key === 'opacity' };
        void value.start({ to, delay, config }).then(({ finished }) => report(finished));
      }
    }
  });
  useEffect(() => () => Object.values(values).forEach((value) => value.dispose()), [values]);
  return values;
};
