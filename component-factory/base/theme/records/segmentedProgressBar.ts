export type SegmentedProgressBarRecord = Readonly<Record<string, unknown>>;
