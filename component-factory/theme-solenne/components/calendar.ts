import type { CalendarRecord } from '@component-factory/base/theme';

export const CalendarTheme: CalendarRecord = {};
