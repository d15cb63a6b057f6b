export type LinkRecord = Readonly<Record<string, unknown>>;
