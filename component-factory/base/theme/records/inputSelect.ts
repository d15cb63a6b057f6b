export type InputSelectRecord = Readonly<Record<string, unknown>>;
