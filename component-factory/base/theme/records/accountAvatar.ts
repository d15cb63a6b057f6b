export type AccountAvatarRecord = Readonly<Record<string, unknown>>;
