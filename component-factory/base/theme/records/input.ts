export type InputRecord = Readonly<Record<string, unknown>>;
