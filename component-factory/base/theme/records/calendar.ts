export type CalendarRecord = Readonly<Record<string, unknown>>;
