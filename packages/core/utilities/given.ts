import { type Default, type GenericSchema, number, optional, type OptionalSchema, pipe, string, transform, union } from 'valibot';
import { read, readingBy } from '#answers/reading.ts';

/** A field that counts as left out when what it holds makes no sense. What makes some sense stays, with the faults in its parts. */
export const given = <Schema extends GenericSchema, const Value extends Default<Schema, undefined> = undefined>(
  schema: Schema,
  otherwise?: Value,
): OptionalSchema<Schema, Value> => {
  const field = optional(schema, otherwise as Value);
  return readingBy(field, ({ value }, config) => {
    const result = read(field, value, config);
    return result.typed ? result : read(field, undefined, config);
  });
};

/** A text of the host's, which may send digits as a number. */
export const givenText = given(union([string(), pipe(number(), transform(String))]));
