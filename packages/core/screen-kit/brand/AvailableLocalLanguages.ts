/** The locales that dates are written in. */
export const AvailableLocalLanguages = { PT: 'pt-PT', EN: 'en-EN' } as const;
export type AvailableLocalLanguages = (typeof AvailableLocalLanguages)[keyof typeof AvailableLocalLanguages];
