export type GenericCardRecord = Readonly<Record<string, unknown>>;
