export type TextBlockPrivacyRecord = Readonly<Record<string, unknown>>;
