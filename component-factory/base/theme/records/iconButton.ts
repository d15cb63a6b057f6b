export type IconButtonRecord = Readonly<Record<string, unknown>>;
