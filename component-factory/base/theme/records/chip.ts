export type ChipRecord = Readonly<Record<string, unknown>>;
