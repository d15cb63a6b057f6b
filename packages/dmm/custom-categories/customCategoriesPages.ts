import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { EditCategoryPage } from './EditCategoryPage.tsx';
import { EditCustomCategoriesPage } from './EditCustomCategoriesPage.tsx';
import { NewCategoryIconPage } from './NewCategoryIconPage.tsx';
import { NewCategoryNamePage } from './NewCategoryNamePage.tsx';

export const customCategoriesPages = {
  [DMMPaths.DMM_EDIT_CUSTOM_CATEGORIES]: () => EditCustomCategoriesPage,
  [DMMPaths.DMM_EDIT_CATEGORY]: () => EditCategoryPage,
  [DMMPaths.DMM_NEW_CATEGORY_ICON]: () => NewCategoryIconPage,
  [DMMPaths.DMM_NEW_CATEGORY_NAME]: () => NewCategoryNamePage,
} satisfies Pages<DmmParamList>;
