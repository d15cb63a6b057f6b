import type { AuthRequestError } from '#credentials/types.ts';

const textIn = (record: object, field: string): string | undefined => {
  const value: unknown = Reflect.get(record, field);
  return typeof value === 'string' && value ? value : undefined;
};

/** What the first of a service's errors says, or the one that was thrown alone: its `message` may be the platform's, and isn't told. */
export const toRequestError = (errors: unknown): AuthRequestError => {
  const isList = Array.isArray(errors);
  const first: unknown = isList ? errors[0] : errors;
  if (typeof first !== 'object' || first === null) return {};
  return { code: textIn(first, 'code'), errorMessage: textIn(first, 'errorMessage') ?? (isList ? textIn(first, 'message') : undefined) };
};
