export type SearchRecord = Readonly<Record<string, unknown>>;
