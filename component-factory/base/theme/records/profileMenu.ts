export type ProfileMenuRecord = Readonly<Record<string, unknown>>;
