/** Lays records of styles over each other. An entry stands where it was given last, so that an earlier `padding` doesn't undo it. */
export function overlay<T extends object>(...records: readonly (T | undefined)[]): T {
  const merged = new Map<string, unknown>();
  for (const record of records) {
    for (const [name, value] of Object.entries(record ?? {})) {
      if (value === undefined) continue;
      merged.delete(name);
      merged.set(name, value);
    }
  }
  return Object.fromEntries(merged) as T;
}
