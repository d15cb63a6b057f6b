export type TagRecord = Readonly<Record<string, unknown>>;
