export type DrawerRecord = Readonly<Record<string, unknown>>;
