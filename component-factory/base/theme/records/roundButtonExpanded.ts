export type RoundButtonExpandedRecord = Readonly<Record<string, unknown>>;
