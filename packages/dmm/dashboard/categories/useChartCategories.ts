import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { CategoriesCarrouselType } from '#enums/CategoriesCarrouselType.ts';
import { getCategoriesDefinitions, getCustomCategories } from '#state/categories/selectors.ts';
import { useCategoriesWithExpenses } from '#widgets/spending-top/useCategoriesWithExpenses.ts';
import { othersPicture } from './othersPicture.ts';
import { toChartCategories } from './toChartCategories.ts';
import { useCategoriesWithIncome } from './useCategoriesWithIncome.ts';
import { useCategoryColors } from './useCategoryColors.ts';

/** The selected cycle's categories of income or of expenses, ready for the chart and its cards. */
export const useChartCategories = (type: CategoriesCarrouselType) => {
  const { t } = useTranslation();
  const { categoriesWithIncome } = useCategoriesWithIncome();
  const { categoriesWithExpenses } = useCategoriesWithExpenses();
  const categories = type === CategoriesCarrouselType.INCOME ? categoriesWithIncome : categoriesWithExpenses;
  const colors = useCategoryColors().getColors(type);
  const definitions = useSelector(getCategoriesDefinitions);
  const customCategories = useSelector(getCustomCategories);

  return useMemo(
    () =>
      toChartCategories(categories, {
        colors,
        iconOf: (id) => definitions.data[id]?.fullPathIcon || customCategories.data[id]?.iconBase64,
        nameOf: (id) => customCategories.data[id]?.name,
        others: {
          icon: othersPicture,
          label: (count) => `+ ${count} ${t(count > 1 ? 'DMM.dashboard.categoriesMultiples' : 'DMM.dashboard.category')}`,
        },
      }),
    [categories, colors, definitions, customCategories, t],
  );
};
