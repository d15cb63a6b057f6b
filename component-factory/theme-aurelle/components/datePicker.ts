import type { DatePickerRecord } from '@component-factory/base/theme';

export const DatePickerTheme: DatePickerRecord = {};
