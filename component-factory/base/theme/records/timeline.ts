export type TimelineRecord = Readonly<Record<string, unknown>>;
