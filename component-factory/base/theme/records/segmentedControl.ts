export type SegmentedControlRecord = Readonly<Record<string, unknown>>;
