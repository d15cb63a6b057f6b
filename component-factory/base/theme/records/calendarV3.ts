export type CalendarV3Record = Readonly<Record<string, unknown>>;
