import { mapValues } from 'es-toolkit';

/** A record as a text for messages, in which absent values can be seen. */
export const revealUndefined = (record: Readonly<Record<string, unknown>>): string =>
  JSON.stringify(
    mapValues(record, (value) => value ?? 'undefined'),
    null,
    2,
  );
