import { Box, useColorToken } from '@component-factory/base';
import { sumBy } from 'es-toolkit';
import { useMemo } from 'react';
import { PieChartWithOuterIcons, type PieChartWithOuterIconsProps } from '../pie-chart/PieChartWithOuterIcons.tsx';
import type { ChartCategory } from './toChartCategories.ts';

const CHART: Omit<PieChartWithOuterIconsProps, 'slices'> = {
  size: 90,
  padding: 54,
  cover: 0.3,
  stepRadius: 3,
  rotate: 10,
  padExternalComponent: 18,
  iconProps: { radiusBackground: 10, sizeIcon: 16 },
};

interface CategoriesPieProps {
  categories: readonly ChartCategory[];
  /** What the categories are of. */
  title: string;
  /** In place of the dashboard's measures. */
  layout?: Partial<typeof CHART>;
}

const toSentence = (categories: readonly ChartCategory[]) => {
  const whole = sumBy(categories, ({ spentAmount }) => spentAmount);
  const toShare = (amount: number) => (Number.isNaN(whole) ? '' : ` ${Math.round((100 * amount) / whole)}%`);
  return categories.map(({ label, spentAmount }) => label + toShare(spentAmount)).join(', ');
};

/** How a cycle's money is shared out. A screen reader tells it in a sentence. */
export const CategoriesPie = ({ categories, title, layout }: CategoriesPieProps) => {
  const toColor = useColorToken();
  const slices = useMemo(() => categories.map(({ value, color, icon }) => ({ value, icon, color: toColor(color) })), [categories, toColor]);
  return (
    <Box
      accessibility={{
        accessibilityRole: 'image',
        accessibilityLabel: `${title}: ${toSentence(categories)}`,
        native: { accessible: true },
      }}
    >
      <PieChartWithOuterIcons {...CHART} {...layout} slices={slices} />
    </Box>
  );
};
