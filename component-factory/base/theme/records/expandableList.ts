export type ExpandableListRecord = Readonly<Record<string, unknown>>;
