export { AvailableLanguages } from '@component-factory/base/texts';
export { screenTextsQx, screenTextsTvq } from './screenTexts.ts';
export { shared18n } from './shared18n.ts';
