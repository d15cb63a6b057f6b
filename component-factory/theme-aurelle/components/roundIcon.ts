import type { RoundIconRecord } from '@component-factory/base/theme';

export const RoundIconTheme: RoundIconRecord = {};
