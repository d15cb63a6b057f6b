export type CoachMarkRecord = Readonly<Record<string, unknown>>;
