import type { SkeletonRecord } from '@component-factory/base/theme';

export const SkeletonTheme: SkeletonRecord = {};
