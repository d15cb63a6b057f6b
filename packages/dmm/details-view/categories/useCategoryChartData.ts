import { createMultiAppHook } from '@vantor/core/screen-kit';
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { othersPicture } from '#dashboard/categories/othersPicture.ts';
import { toChartCategories } from '#dashboard/categories/toChartCategories.ts';
import { type CategoryColors, useCategoryColors as useDashboardColors } from '#dashboard/categories/useCategoryColors.ts';
import { CategoriesCarrouselType } from '#enums/CategoriesCarrouselType.ts';
import { getCategoriesDefinitions, getCustomCategories } from '#state/categories/selectors.ts';
import type { CategoryAggregate } from '#state/cycles/types.ts';

const colorsQx: CategoryColors = ['color_02.200', 'color_03.200', 'color_08.300', 'color_08.100', 'color_08.80', 'color_01.100'];
const useCategoryColors = createMultiAppHook({ tvq: useDashboardColors, qx: () => ({ getColors: () => colorsQx }) });

export const amountOf = ({ amount, spentAmount }: CategoryAggregate): number => amount || (spentAmount ?? amount ?? 0);

/** The slices of the pie, all categories that have a part in it, and the colour of whatever has no slice. */
export const useCategoryChartData = (categories: readonly CategoryAggregate[], isIncome: boolean) => {
  const { t } = useTranslation();
  const colors = useCategoryColors().getColors(isIncome ? CategoriesCarrouselType.INCOME : CategoriesCarrouselType.OUTCOME);
  const definitions = useSelector(getCategoriesDefinitions);
  const customCategories = useSelector(getCustomCategories);
  return useMemo(() => {
    const positive = categories
      .map((category) => ({ ...category, spentAmount: amountOf(category) }))
      .filter(({ spentAmount }) => !(spentAmount <= 0));
    const chart = toChartCategories(positive, {
      colors,
      iconOf: (id) => definitions.data[id]?.fullPathIcon || customCategories.data[id]?.iconBase64,
      nameOf: (id) => customCategories.data[id]?.name,
      others: { icon: othersPicture, label: () => t('DMM.dashboard.others') },
    });
    return { ...chart, otherColor: colors[5] };
  }, [categories, colors, definitions, customCategories, t]);
};
