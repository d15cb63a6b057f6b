/**
 * Gives the language codes as values and as a type.
 */
export const AvailableLanguages = { PT: 'pt', EN: 'en' } as const;
export type AvailableLanguages = (typeof AvailableLanguages)[keyof typeof AvailableLanguages];
