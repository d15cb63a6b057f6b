export { AvailableLanguages } from '@component-factory/base/texts';
export { shared18n } from './shared18n.ts';
