import { fallback, type GenericSchema, optional } from 'valibot';

/** A field that counts as left out when what it holds makes no sense. */
export const given = <Schema extends GenericSchema>(schema: Schema) => fallback(optional(schema), undefined);
