import { omit, pick } from 'es-toolkit';
import type { Breakpoint } from '#platform/useDevice.ts';
import type { KeyFilter, ResponsiveValue } from './types.ts';

const ENTRIES = {
  mobile: ['@base', '@mobile'],
  tablet: ['@base', '@mobile', '@tablet'],
  desktop: ['@base', '@mobile', '@tablet', '@desktop'],
} as const;

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null && !Array.isArray(value);

export const isResponsive = (value: unknown): value is ResponsiveValue<object> => isRecord(value) && value.type === 'responsive';

/** The records that hold on a screen of this class, each over those before it. */
export const partsOf = <T extends object>(value: T | ResponsiveValue<T>, screen: Breakpoint): readonly Partial<T>[] =>
  isResponsive(value) ? ENTRIES[screen].flatMap((name) => (value as ResponsiveValue<T>)[name] ?? []) : [value as T];

/** Keeps the picked keys, if any are named, without the omitted ones. */
export const filterKeys = <T>(value: T, { pick: picked = [], omit: omitted = [] }: KeyFilter = {}): T => {
  if (!isRecord(value) || picked.length + omitted.length === 0) return value;
  const kept = picked.length > 0 ? pick(value, [...picked]) : value;
  return omit(kept, [...omitted]) as T;
};
