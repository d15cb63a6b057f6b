export { i18nQX } from './i18nQX.ts';
export { i18nTVQ } from './i18nTVQ.ts';
