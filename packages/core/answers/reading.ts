import { _standardSchema, type BaseIssue, type Config, type GenericSchema, type OutputDataset } from 'valibot';

// The only file that knows how Valibot's schemas work inside: a new version of it is checked here.

/** A schema that reads values in its own way, and else is what it was. */
export const readingBy = <Schema extends GenericSchema>(schema: Schema, reader: Schema['~run']): Schema =>
  _standardSchema({ ...schema, '~run': reader });

/** What a schema makes of a value, within another one. */
export const read = <Output, Issue extends BaseIssue<unknown>>(
  schema: GenericSchema<unknown, Output, Issue>,
  value: unknown,
  config: Config<BaseIssue<unknown>>,
) => schema['~run']({ value }, config);

/** What a reader answers: a value that is of use can have faults in parts that were left out. */
export const outcome = <Output>(isTyped: boolean, value: unknown, issues?: BaseIssue<unknown>[]) =>
  ({ typed: isTyped, value, issues }) as OutputDataset<Output, never>;
