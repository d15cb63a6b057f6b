export { AvailableLanguages } from './AvailableLanguages.ts';
export { createTranslation } from './createTranslation.ts';
export type { resourcesTvq } from './i18nTvq.ts';
export { type Texts, toCatalogues } from './toCatalogues.ts';
