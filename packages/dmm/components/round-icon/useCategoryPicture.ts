import type { ImageSource } from '@component-factory/base';
import { useSelector } from 'react-redux';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectCategoryById, selectCustomCategoryById } from '#state/categories/selectors.ts';
import { useCategoryIcon } from './useCategoryIcon.ts';

const selectCategory = (state: DmmRootState, categoryId: string) =>
  selectCustomCategoryById(state, categoryId) ?? selectCategoryById(state, { categoryId });

/** The glyph of one of the bank's categories, or the picture of one that the customer made. */
export const useCategoryPicture = (categoryId = '', outline = true): ImageSource | undefined => {
  const category = useSelector((state: DmmRootState) => selectCategory(state, categoryId));
  const { icon } = useCategoryIcon({ category: category && 'categoryDesign' in category ? category.categoryDesign : undefined, outline });
  return category && 'iconBase64' in category ? category.iconBase64 : icon;
};
