export type PercentageTextBlockRecord = Readonly<Record<string, unknown>>;
