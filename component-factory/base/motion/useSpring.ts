/*
 * Ties records of spring values to the life of a component. One hook holds a value for each key
 * and, after a render, starts those whose target has changed. The other holds a list of records
 * and moves them only when its `start` is called. Both make the values while rendering and dispose
 * of them in an effect's cleanup.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import type { Widen } from './AnimatedValue.ts';
import { SpringValue } from './SpringValue.ts';
import type { AnimatableValue, SpringConfig } from './types.ts';

type Values = Readonly<Record<string, AnimatableValue>>;
export type Springs<V extends Values> = { readonly [K in keyof V]: SpringValue<Widen<V[K]>> };

const springsOf = <V extends Values>(values: V): Springs<V> =>
  Object.fromEntries(Object.entries(values).map(([key, value]) => [key, new SpringValue<AnimatableValue>(value)])) as unknown as Springs<V>;

const disposeAll = (springs: Springs<Values>) => Object.values(springs).forEach((spring) => spring.dispose());

type SpringOptions<V> = { to: V; config?: SpringConfig; delay?: number | ((key: string) => number) };

/** One animated value for each key of `to`, which follows its target. */
export const useSpring = <V extends Values>({ to, config, delay }: SpringOptions<V>): Springs<V> => {
  // Made once, from the keys of the first `to`. A key that turns up in a later render has no
  // spring, and the effect below passes over it.
  const [springs] = useState(() => springsOf(to));
  const followed = useRef<Values>(to);
  // Runs after each render and compares with the targets of the render before by identity. On the
  // first pass both are the same record, so nothing starts at mounting.
  useEffect(() => {
    const before = followed.current;
    followed.current = to;
    for (const [key, target] of Object.entries(to)) {
      if (target === before[key]) continue;
      void springs[key]?.start({ to: target as never, config, delay: typeof delay === 'function' ? delay(key) : delay });
    }
  });
  useEffect(() => () => disposeAll(springs), [springs]);
  return springs;
};

type Start<V> = { to: Partial<V>; config?: SpringConfig; immediate?: boolean; delay?: number };
type SpringsApi<V> = { start: (targetOf: (index: number) => Start<V>) => void };

/** `count` records of animated values, started together; a key that a target lacks keeps its value. */
export const useSprings = <V extends Values>(
  count: number,
  make: (index: number) => { from: V },
  deps: readonly unknown[] = [],
): [Springs<V>[], SpringsApi<V>] => {
  // oxlint-disable-next-line react/exhaustive-deps, react/use-memo -- made anew as the caller's list says
  const springs = useMemo(() => Array.from({ length: count }, (_, index) => springsOf(make(index).from)), [count, ...deps]);
  // A change of `count` or of the caller's list replaces all records, not just the added ones;
  // this cleanup then disposes of the replaced ones.
  useEffect(() => () => springs.forEach(disposeAll), [springs]);
  const api = useMemo<SpringsApi<V>>(
    () => ({
      // Works on the records of the current list, and gets a new identity together with them. An
      // `api` kept from before would move springs that are already disposed of.
      start: (targetOf) =>
        springs.forEach((record, index) => {
          const { to, ...options } = targetOf(index);
          // Each key must be one that `make` returned, as the record is read without a check.
          for (const key in to) void record[key].start({ ...options, to: to[key] as never });
        }),
    }),
    [springs],
  );
  return [springs, api];
};
