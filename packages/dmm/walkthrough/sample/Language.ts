/** In which the sample is written. */
export type Language = 'pt' | 'en';
