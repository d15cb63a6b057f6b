export type TextBlockRecord = Readonly<Record<string, unknown>>;
