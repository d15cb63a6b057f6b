export type CurrencyTextBlockRecord = Readonly<Record<string, unknown>>;
