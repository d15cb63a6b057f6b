import { isRecord } from '@vantor/core/utilities';
import type { StoredFields } from '@vantor/core/state';
import { type GenericSchema, safeParse } from 'valibot';

/** What a state is rehydrated with: the stored fields that pass their check. Any other counts as not stored. */
export const readStored = <State>(fields: StoredFields<State>, stored: unknown): Partial<State> => {
  const found = isRecord(stored) ? stored : {};
  const read = Object.entries<GenericSchema | undefined>(fields).flatMap(([name, schema]) => {
    const result = schema && name in found && safeParse(schema, found[name]);
    return result && result.success ? [[name, result.output]] : [];
  });
  return Object.fromEntries(read) as Partial<State>;
};
