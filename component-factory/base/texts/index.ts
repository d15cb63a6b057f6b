export { AvailableLanguages } from './AvailableLanguages.ts';
export { createTranslation } from './createTranslation.ts';
export { type Texts, toCatalogues } from './toCatalogues.ts';
