import type { GenericSchema } from 'valibot';

/** The fields of a state that outlive the module, each with the check that a stored value has to pass. */
export type StoredFields<State> = { readonly [Field in keyof State & string]?: GenericSchema<unknown, State[Field]> };
