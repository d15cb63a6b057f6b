export type SkeletonRecord = Readonly<Record<string, unknown>>;
