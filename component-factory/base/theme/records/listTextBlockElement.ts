export type ListTextBlockElementRecord = Readonly<Record<string, unknown>>;
