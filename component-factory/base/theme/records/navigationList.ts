export type NavigationListRecord = Readonly<Record<string, unknown>>;
