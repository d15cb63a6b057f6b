export type BannerRecord = Readonly<Record<string, unknown>>;
