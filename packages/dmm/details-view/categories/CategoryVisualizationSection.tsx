import { Box, type TypographyAppearance, useColorToken, useScreenDimensions } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { selectHasBars } from '#charts/loading/periodState.ts';
import { useDetailsSide } from '#charts/useDetailsSide.ts';
import { OTHERS_ID } from '#constants/categoryIds.ts';
import { CategoriesPie } from '#dashboard/categories/CategoriesPie.tsx';
import { useOpenCategory } from '#dashboard/categories/useOpenCategory.ts';
import { PieChart } from '#dashboard/pie-chart/PieChart.tsx';
import { DetailsViewMode } from '#enums/DetailsViewMode.ts';
import { getDetailsViewVisualizationMode } from '#state/base/selectors.ts';
import type { CategoryAggregate } from '#state/cycles/types.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { NONE } from '#state/none.ts';
import { CategoryList } from './CategoryList.tsx';
import type { AverageUnit } from './selectAverageUnit.ts';
import { useCategoryChartData } from './useCategoryChartData.ts';

const PIE_SIZE = 290;
const PIE_PADDING = 80;

const useEmptyAppearance = createLook<TypographyAppearance>({ tvq: 'body-100-02', qx: 'body-100-01' });

const usePieMeasures = () => {
  const { width } = useScreenDimensions();
  return { size: Math.min(PIE_SIZE, width - PIE_PADDING), padding: PIE_PADDING, cover: 0.3 };
};

interface CategoryVisualizationSectionProps {
  categories: readonly CategoryAggregate[];
  averageUnit?: AverageUnit;
}

/** How the period's money is shared out over categories. */
export const CategoryVisualizationSection = memo(({ categories, averageUnit = 'month' }: CategoryVisualizationSectionProps) => {
  const { t } = useTranslation();
  const toColor = useColorToken();
  const emptyAppearance = useEmptyAppearance();
  const pie = usePieMeasures();
  const isIncome = useDetailsSide() === DetailsViewMode.INCOME;
  const mode = useSelector(getDetailsViewVisualizationMode);
  const isLoaded = useSelector((state: DmmRootState) => selectHasBars(state));
  const { gathered, all, otherColor } = useCategoryChartData(isLoaded ? categories : NONE, isIncome);
  const { openCategory, canOpenCategory } = useOpenCategory();

  const opening = (categoryId: string) => (canOpenCategory(categoryId) ? () => openCategory(categoryId, mode) : undefined);
  /** The slice of the others leads to the largest of them. */
  const openSlice = (index: number) => {
    const slice = gathered[index]?.id === OTHERS_ID ? all[index] : gathered[index];
    if (slice) opening(slice.id)?.();
  };

  if (all.length === 0) {
    return (
      <Box styles={{ flexDirection: 'column', alignItems: 'center' }} sx={{ ph: 's7' }}>
        <PieChart {...pie} slices={[{ value: 1, color: toColor(otherColor) }]} />
        {isLoaded && (
          <Typography appearance={emptyAppearance} colorToken="secondary-light" textAlign="center">
            {t(`DMM.detailsViewPage.${isIncome ? 'emptyStateCategoryListReceived' : 'emptyStateCategoryListSpent'}`)}
          </Typography>
        )}
      </Box>
    );
  }
  return (
    <Box styles={{ flexDirection: 'column' }}>
      <Box styles={{ justifyContent: 'center' }}>
        <CategoriesPie
          categories={gathered}
          title={t(isIncome ? 'DMM.dashboard.topIncome' : 'DMM.dashboard.topExpenses')}
          layout={{
            ...pie,
            stepRadius: 7,
            padExternalComponent: 24,
            iconProps: { radiusBackground: 12, sizeIcon: 16, onPress: openSlice },
            onPressSlice: openSlice,
          }}
        />
      </Box>
      <CategoryList
        key={mode}
        categories={categories}
        averageUnit={averageUnit}
        colorOf={(categoryId) => all.find(({ id }) => id === categoryId)?.color ?? otherColor}
        opening={opening}
      />
    </Box>
  );
});
