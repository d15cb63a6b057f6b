export type ButtonRecord = Readonly<Record<string, unknown>>;
