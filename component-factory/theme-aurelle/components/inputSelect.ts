import type { InputSelectRecord } from '@component-factory/base/theme';

export const InputSelectTheme: InputSelectRecord = {};
