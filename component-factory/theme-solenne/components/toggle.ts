import type { ToggleRecord } from '@component-factory/base/theme';

export const ToggleTheme: ToggleRecord = {};
