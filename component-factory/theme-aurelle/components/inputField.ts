import type { InputFieldRecord } from '@component-factory/base/theme';

export const InputFieldTheme: InputFieldRecord = {};
