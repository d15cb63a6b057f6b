export type FeedbackCardRecord = Readonly<Record<string, unknown>>;
