export type AvatarRecord = Readonly<Record<string, unknown>>;
