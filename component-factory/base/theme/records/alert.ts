export type AlertRecord = Readonly<Record<string, unknown>>;
