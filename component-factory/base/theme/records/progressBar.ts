export type ProgressBarRecord = Readonly<Record<string, unknown>>;
