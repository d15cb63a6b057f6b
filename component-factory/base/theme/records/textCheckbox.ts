export type TextCheckboxRecord = Readonly<Record<string, unknown>>;
