export type TabProgressBarRecord = Readonly<Record<string, unknown>>;
