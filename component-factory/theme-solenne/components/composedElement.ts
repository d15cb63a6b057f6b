import type { ComposedElementRecord } from '@component-factory/base/theme';

export const ComposedElementTheme: ComposedElementRecord = {};
