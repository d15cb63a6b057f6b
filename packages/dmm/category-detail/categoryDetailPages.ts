import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { CategoryDetailPage } from './CategoryDetailPage.tsx';

export const categoryDetailPages: Pages<DmmParamList> = {
  [DMMPaths.DMM_CATEGORY_DETAIL]: () => CategoryDetailPage,
};
