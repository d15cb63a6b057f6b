import type { ButtonRecord } from '@component-factory/base/theme';

export const ButtonTheme: ButtonRecord = {};
