export type RoundButtonRecord = Readonly<Record<string, unknown>>;
