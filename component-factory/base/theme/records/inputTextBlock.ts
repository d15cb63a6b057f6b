export type InputTextBlockRecord = Readonly<Record<string, unknown>>;
