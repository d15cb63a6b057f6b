export type Language = 'pt' | 'en';

/** A text of the service's own, in both languages. */
export type Words = Readonly<Record<Language, string>>;
