import * as v from 'valibot';
import { isRecord } from '#utilities/isRecord.ts';
import { type Issue, within } from './issues.ts';
import { outcome, read, readingBy } from './reading.ts';

const PLAIN_KINDS = ['string', 'number', 'boolean'];

/** What `typeof` says of the values that a schema takes as they are; nothing when it has to look closer. */
const plainKindOf = (schema: object): string | undefined => {
  if ('wrapped' in schema && schema.wrapped instanceof Object) return plainKindOf(schema.wrapped);
  return 'pipe' in schema ? undefined : PLAIN_KINDS.find((kind) => 'type' in schema && schema.type === kind);
};

/** Whether a missing field stays missing. */
const isOptional = ({ type, ...more }: { type: string; default?: unknown; pipe?: unknown }) =>
  type === 'optional' && more.default === undefined && more.pipe === undefined;

type RecordSchema<Entries extends v.ObjectEntries> = v.GenericSchema<
  v.InferInput<v.ObjectSchema<Entries, undefined>>,
  v.InferOutput<v.ObjectSchema<Entries, undefined>>
>;

/**
 * A record of the service's. A field without a value may be missing or null, and an empty list null; fields that aren't named stay as they
 * came. Answers hold tens of thousands: plain and missing fields are passed over, and a record is copied only when a field changes.
 */
export const record = <const Entries extends v.ObjectEntries>(entries: Entries): RecordSchema<Entries> => {
  const schema = v.object(entries);
  const fields = Object.entries(entries).map(([key, field]) => ({ key, field, plainKind: plainKindOf(field), mayLack: isOptional(field) }));
  return readingBy(schema, ({ value: source }, config) => {
    if (!isRecord(source)) return read(schema, undefined, config);
    let issues: Issue[] | undefined;
    let isTyped = true;
    let value: Record<string, unknown> = source;
    for (const { key, field, plainKind, mayLack } of fields) {
      const given = source[key];
      if (typeof given === plainKind || (given === undefined && mayLack)) continue;
      const isEmptyList = given === null && field.type === 'array';
      const result = read(field, isEmptyList ? [] : (given ?? undefined), config);
      if (result.issues) issues = within(source, key, result.issues, issues);
      if (!result.typed) isTyped = false;
      if (result.value === given) continue;
      if (value === source) value = { ...source };
      value[key] = result.value;
    }
    return outcome(isTyped, value, issues);
  });
};
