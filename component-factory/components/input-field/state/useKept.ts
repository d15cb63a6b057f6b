import { useHandler } from '@component-factory/base';
import { isEqualWith, mapValues } from 'es-toolkit';
import { isValidElement, useState } from 'react';

/** Elements are compared by what they would draw, not by who made them. */
const compareElements = (a: unknown, b: unknown): boolean | undefined =>
  isValidElement(a) && isValidElement(b)
    ? a.type === b.type && a.key === b.key && isEqualWith(a.props, b.props, compareElements)
    : undefined;

/** The earlier value for as long as the new one says the same. */
export function useKept<T>(value: T): T {
  const [kept] = useState(() => ({ value }));
  if (!isEqualWith(kept.value, value, compareElements)) kept.value = value;
  return kept.value;
}

type Listener = (...args: unknown[]) => unknown;
const isListener = (value: unknown): value is Listener => typeof value === 'function';

/** The same record for as long as it says the same. Its functions call those of the latest drawing. */
export function useKeptProps<P extends object>(props: P): P {
  const call = useHandler((name: string, args: unknown[]) => {
    const listener: unknown = props[name as keyof P];
    return isListener(listener) ? listener(...args) : undefined;
  });
  const [listeners] = useState(() => new Map<string, Listener>());
  const listenerFor = (name: string) => {
    const listener = listeners.get(name) ?? ((...args) => call(name, args));
    listeners.set(name, listener);
    return listener;
  };
  return useKept(mapValues(props, (value: unknown, name) => (isListener(value) ? listenerFor(String(name)) : value)) as P);
}
