export type VirtualizedListRecord = Readonly<Record<string, unknown>>;
