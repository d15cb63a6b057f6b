import { type ElementSizeKey, ElementSizeKeys, type FontWeightKey } from '@component-factory/base';
import { minBy } from 'es-toolkit';

type Table<Key extends string, Value> = Readonly<Partial<Record<Key, Value>>>;

/** Reads a theme's table: a key that the brand lacks takes the nearest that it has in this order. */
export const nearestIn =
  <Key extends string>(order: readonly Key[]) =>
  <Value>(table: Table<Key, Value> | undefined, key: Key): Value | undefined => {
    if (!table || table[key] !== undefined) return table?.[key];
    const distance = (other: Key) => Math.abs(order.indexOf(other) - order.indexOf(key));
    const known = order.filter((other) => table[other] !== undefined);
    return table[minBy(known, distance) ?? key];
  };

const WEIGHTS: readonly FontWeightKey[] = ['extraSlim', 'slim', 'default', 'base', 'semiStrong', 'strong', 'extraStrong', 'heavy'];

export const nearestSize = nearestIn<ElementSizeKey>(ElementSizeKeys);
export const nearestWeight = nearestIn(WEIGHTS);
