export type BadgeRecord = Readonly<Record<string, unknown>>;
