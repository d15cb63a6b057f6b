import type { DmmTag } from '#state/tags/types.ts';

/** Tags given as names by id, in the order of their names. */
export const convertTagsDictionaryToArray = (tags: Readonly<Record<string, string>>): DmmTag[] =>
  Object.entries(tags)
    .map(([id, name]) => ({ id, name }))
    .toSorted((one, other) => one.name.localeCompare(other.name));
