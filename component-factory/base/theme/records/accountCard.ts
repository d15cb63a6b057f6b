export type AccountCardRecord = Readonly<Record<string, unknown>>;
