import type { InputTextBlockRecord } from '@component-factory/base/theme';

export const InputTextBlockTheme: InputTextBlockRecord = {};
