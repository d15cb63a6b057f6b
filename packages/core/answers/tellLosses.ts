import type * as v from 'valibot';
import { isRecord } from '#utilities/isRecord.ts';
import { read, readingBy } from './reading.ts';

const countIn = (value: unknown, list: PropertyKey) => {
  const items = isRecord(value) ? value[String(list)] : undefined;
  return Array.isArray(items) ? items.length : 0;
};

/** Changes a record when a list of its own has lost items that couldn't be read: whoever shows the others can say so. */
export const tellLosses = <Schema extends v.GenericSchema<unknown, object>>(
  schema: Schema,
  list: keyof v.InferOutput<Schema>,
  changes: Partial<v.InferOutput<Schema>>,
): Schema =>
  readingBy(schema, ({ value }, config) => {
    const count = countIn(value, list);
    const result = read(schema, value, config);
    if (result.typed && countIn(result.value, list) < count) result.value = { ...result.value, ...changes };
    return result;
  });
