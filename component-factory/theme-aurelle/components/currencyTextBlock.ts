import type { CurrencyTextBlockRecord } from '@component-factory/base/theme';

export const CurrencyTextBlockTheme: CurrencyTextBlockRecord = {};
