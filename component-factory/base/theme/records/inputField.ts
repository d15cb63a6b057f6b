export type InputFieldRecord = Readonly<Record<string, unknown>>;
