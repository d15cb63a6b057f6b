export type CircularProgressBarRecord = Readonly<Record<string, unknown>>;
