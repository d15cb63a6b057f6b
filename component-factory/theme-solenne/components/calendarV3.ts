import type { CalendarV3Record } from '@component-factory/base/theme';

export const CalendarV3Theme: CalendarV3Record = {};
