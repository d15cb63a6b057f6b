export type InputTextBlockV1Record = Readonly<Record<string, unknown>>;
