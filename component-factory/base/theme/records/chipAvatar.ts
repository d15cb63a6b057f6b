export type ChipAvatarRecord = Readonly<Record<string, unknown>>;
