export type ClientCardRecord = Readonly<Record<string, unknown>>;
