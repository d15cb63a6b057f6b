import type { InputRecord } from '@component-factory/base/theme';

export const InputTheme: InputRecord = {};
