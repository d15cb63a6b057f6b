export type CalloutRecord = Readonly<Record<string, unknown>>;
