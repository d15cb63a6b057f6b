export type PaperRecord = Readonly<Record<string, unknown>>;
