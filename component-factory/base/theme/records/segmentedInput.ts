export type SegmentedInputRecord = Readonly<Record<string, unknown>>;
