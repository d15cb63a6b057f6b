export type BreadcrumbRecord = Readonly<Record<string, unknown>>;
