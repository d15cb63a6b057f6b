export type CloseButtonRecord = Readonly<Record<string, unknown>>;
