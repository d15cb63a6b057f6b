import type { AuthRequestError } from '#credentials/types.ts';

const textIn = (record: object, field: string): string | undefined => {
  const value: unknown = Reflect.get(record, field);
  return typeof value === 'string' ? value : undefined;
};

/** What the first of a service's errors says. */
export const toRequestError = (errors: unknown): AuthRequestError => {
  const first: unknown = Array.isArray(errors) ? errors[0] : undefined;
  if (typeof first !== 'object' || first === null) return {};
  return { code: textIn(first, 'code'), errorMessage: textIn(first, 'errorMessage') };
};
