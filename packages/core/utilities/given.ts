import { fallback, type GenericSchema, number, optional, pipe, string, transform, union } from 'valibot';

/** A field that counts as left out when what it holds makes no sense. */
export const given = <Schema extends GenericSchema>(schema: Schema) => fallback(optional(schema), undefined);

/** A text of the host's, which may send digits as a number. */
export const givenText = given(union([string(), pipe(number(), transform(String))]));
