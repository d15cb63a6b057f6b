import type { CardsRecord } from '@component-factory/base/theme';

export const generateCardsTheme = (): CardsRecord => ({});
