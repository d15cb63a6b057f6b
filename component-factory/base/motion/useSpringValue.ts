/*
 * Binds a `SpringValue` to a component: it is made in the first render, given the latest options
 * after each render and disposed of at unmounting. A second hook builds on this and starts a run
 * when its target changes.
 */
import { useEffect, useRef, useState } from 'react';
import type { Widen } from './AnimatedValue.ts';
import { SpringValue } from './SpringValue.ts';
import type { AnimatableValue, RunEvents, SpringConfig } from './types.ts';

type Options<T> = RunEvents<T> & { config?: SpringConfig };

export const useSpringValue = <T extends AnimatableValue>(initial: T, options: Options<Widen<T>> = {}): SpringValue<Widen<T>> => {
  const [value] = useState(() => new SpringValue<Widen<T>>(initial as unknown as Widen<T>, options));
  // Keeps callbacks and config from going stale. `initial`, by contrast, counts in the first
  // render only.
  useEffect(() => value.setDefaults(options));
  useEffect(() => () => value.dispose(), [value]);
  return value;
};

/** Stands at its first target and follows every later one. */
export const useSpringValueReaction = <T extends AnimatableValue>(
  target: T,
  { immediate, ...options }: Options<Widen<T>> & { immediate?: boolean } = {},
): SpringValue<Widen<T>> => {
  // Called before the effect below is declared, so the new defaults are set before a run that the
  // same render starts.
  const value = useSpringValue(target, options);
  const followed = useRef(target);
  useEffect(() => {
    // The effect runs after each render; without this check an unrelated render would start the
    // move again.
    if (followed.current === target) return;
    followed.current = target;
    void value.start({ to: target as unknown as Widen<T>, immediate });
  });
  return value;
};
