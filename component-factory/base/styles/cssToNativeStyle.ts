/*
 * Copies a record into native entries in its own order, where a later entry can replace an earlier
 * one; text is converted, other values pass as they are.
 */
import { convertText, isWebOnly } from './convertText.ts';
import { type NativeEntries, putEntries, putEntry } from './NativeEntries.ts';
import type { NativeStyle, StyleRecord } from './types.ts';

export const putStyles = (entries: NativeEntries, styles: object | undefined): void => {
  const record = styles as Readonly<Record<string, unknown>>;
  for (const name in record) {
    const value = record[name];
    // Absent values are skipped, so they don't erase an earlier entry; 0 is kept.
    if (typeof value === 'string') putEntries(entries, convertText(name, value));
    else if (value !== undefined && value !== null && !isWebOnly(name)) putEntry(entries, name, value);
  }
};

/** Turns a record in the spelling of a style sheet into native styles. */
export const cssToNativeStyle = (styles?: StyleRecord): NativeStyle => {
  const entries: NativeEntries = {};
  putStyles(entries, styles);
  return entries;
};
