export type CategoryListRecord = Readonly<Record<string, unknown>>;
