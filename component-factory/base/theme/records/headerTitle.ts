export type HeaderTitleRecord = Readonly<Record<string, unknown>>;
