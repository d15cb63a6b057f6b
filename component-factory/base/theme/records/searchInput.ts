export type SearchInputRecord = Readonly<Record<string, unknown>>;
