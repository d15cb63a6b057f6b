import type { GenericCardRecord } from '@component-factory/base/theme';

export const GenericCardTheme: GenericCardRecord = {};
