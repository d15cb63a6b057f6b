import type { CoachMarkRecord } from '@component-factory/base/theme';

export const CoachMarkTheme: CoachMarkRecord = {};
