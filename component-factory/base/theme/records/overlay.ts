export type OverlayRecord = Readonly<Record<string, unknown>>;
