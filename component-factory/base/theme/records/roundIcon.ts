export type RoundIconRecord = Readonly<Record<string, unknown>>;
