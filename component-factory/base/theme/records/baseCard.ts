export type BaseCardRecord = Readonly<Record<string, unknown>>;
