export type TableRecord = Readonly<Record<string, unknown>>;
