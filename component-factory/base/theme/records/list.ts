export type ListRecord = Readonly<Record<string, unknown>>;
