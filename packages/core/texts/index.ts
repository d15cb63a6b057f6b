export { AvailableLanguages } from '@vantor/business-kit/texts';
export { shared18n } from './shared18n.ts';
