import * as v from 'valibot';
import { isRecord } from '#utilities/isRecord.ts';
import { type Issue, outcome, within } from './issues.ts';

const PLAIN_KINDS = ['string', 'number', 'boolean'];

/** What `typeof` says of the values that a schema takes as they are; nothing when it has to look closer. */
const plainKindOf = (schema: object): string | undefined => {
  if ('wrapped' in schema && schema.wrapped instanceof Object) return plainKindOf(schema.wrapped);
  return 'pipe' in schema ? undefined : PLAIN_KINDS.find((kind) => 'type' in schema && schema.type === kind);
};

type RecordSchema<Entries extends v.ObjectEntries> = v.GenericSchema<
  v.InferInput<v.ObjectSchema<Entries, undefined>>,
  v.InferOutput<v.ObjectSchema<Entries, undefined>>
>;

/**
 * A record of the service's. A field without a value may be missing or null; fields that aren't named stay as they came. Answers hold tens
 * of thousands: plain fields are passed over, and a record is copied only when a field changes.
 */
export const record = <const Entries extends v.ObjectEntries>(entries: Entries): RecordSchema<Entries> => {
  const schema = v.object(entries);
  const fields = Object.entries(entries).map(([key, field]) => ({ key, field, plainKind: plainKindOf(field) }));
  return v._standardSchema({
    ...schema,
    '~run'(dataset, config) {
      const source = dataset.value;
      if (!isRecord(source)) return schema['~run']({ value: undefined }, config);
      let issues: Issue[] | undefined;
      let isTyped = true;
      let value: Record<string, unknown> = source;
      for (const { key, field, plainKind } of fields) {
        const given = source[key];
        if (typeof given === plainKind) continue;
        const result = field['~run']({ value: given ?? undefined }, config);
        if (result.issues) issues = within(source, key, result.issues, issues);
        if (!result.typed) isTyped = false;
        if (result.value === given) continue;
        if (value === source) value = { ...source };
        value[key] = result.value;
      }
      return outcome(isTyped, value, issues);
    },
  });
};
