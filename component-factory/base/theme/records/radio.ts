export type RadioRecord = Readonly<Record<string, unknown>>;
