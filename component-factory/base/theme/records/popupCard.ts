export type PopupCardRecord = Readonly<Record<string, unknown>>;
