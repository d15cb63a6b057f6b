export type MultiAvatarRecord = Readonly<Record<string, unknown>>;
