export type TextBlockBadgeRecord = Readonly<Record<string, unknown>>;
