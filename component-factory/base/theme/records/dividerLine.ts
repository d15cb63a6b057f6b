export type DividerLineRecord = Readonly<Record<string, unknown>>;
