export type CheckboxRecord = Readonly<Record<string, unknown>>;
