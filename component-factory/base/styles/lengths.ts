/** The number of a length: 16 of "16px", "16" and 16; the fallback for anything else. */
export const n = (value: unknown, fallback = 0): number => {
  const number = typeof value === 'string' ? Number.parseFloat(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : fallback;
};
export { n as number };

export const pxToNumber = (length: string | number): number => n(length);

export const cssUnitToNumber = (length?: string | number | null): number | undefined =>
  length === undefined || length === null || length === '' ? undefined : n(length);

/** Joins texts, where an absent value adds nothing. */
export const template = (texts: TemplateStringsArray, ...values: readonly (string | number | boolean | null | undefined)[]): string =>
  texts
    .map((text, index) => {
      const value = values[index];
      return value === undefined || value === null || typeof value === 'boolean' ? text : `${text}${value}`;
    })
    .join('');
