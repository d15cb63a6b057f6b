import * as v from 'valibot';
import { isRecord } from '#utilities/isRecord.ts';
import { type Issue, within } from './issues.ts';
import { outcome, read, readingBy } from './reading.ts';

/** Whether this version knows what a field of an item names; for lists that later versions of a service add to. */
export const knownBy = (field: string, values: Readonly<Record<string, string>>) => {
  const known = new Set<unknown>(Object.values(values));
  return (item: unknown): boolean => !isRecord(item) || typeof item[field] !== 'string' || known.has(item[field]);
};

/**
 * A list whose bad items are left out; what was wrong with them is told all the same, but for those that `isKnown` denies. It is copied
 * only when it changes.
 */
export const listOf = <const Item extends v.GenericSchema<unknown, unknown>>(
  item: Item,
  isKnown: (item: unknown) => boolean = () => true,
): v.ArraySchema<Item, undefined> => {
  const schema = v.array(item);
  return readingBy(schema, ({ value: source }, config) => {
    if (!Array.isArray(source)) return read(schema, source, config);
    let issues: Issue[] | undefined;
    let items: unknown[] | undefined;
    for (let index = 0; index < source.length; index += 1) {
      const value: unknown = source[index];
      const result = isKnown(value) ? read(item, value, config) : undefined;
      if (result?.issues) issues = within(source, index, result.issues, issues);
      if (!result?.typed || result.value !== value) items ??= source.slice(0, index);
      if (result?.typed) items?.push(result.value);
    }
    return outcome(true, items ?? source, issues);
  });
};
