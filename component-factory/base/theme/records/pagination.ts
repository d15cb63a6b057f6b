export type PaginationRecord = Readonly<Record<string, unknown>>;
