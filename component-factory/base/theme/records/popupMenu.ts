export type PopupMenuRecord = Readonly<Record<string, unknown>>;
