export type AccountListRecord = Readonly<Record<string, unknown>>;
