import {
  Box,
  type ColorValue,
  type ImageSource,
  type TypographyAppearance,
  type TypographyColorToken,
  UNKNOWN_AMOUNT,
} from '@component-factory/base';
import { Animation, LinearGradient, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { clamp } from 'es-toolkit';
import { type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';
import type { CategoryDesign } from '#enums/CategoryDesign.ts';
import { CategoryIcon } from './CategoryIcon.tsx';

export interface VerticalChartBarItem {
  /** The category's. */
  id: string;
  name?: string;
  /** Of a category of the bank's. */
  category?: CategoryDesign;
  /** Of a category of the customer's own. */
  icon?: ImageSource;
  /** Of its bar, beside the others. */
  size: number;
  /** Per cent; not a number while one of the amounts isn't known. */
  progress: number;
}

interface VerticalChartBarsProps {
  items: readonly VerticalChartBarItem[];
  /** Between the bars. */
  customSpacing?: number;
  /** Puts the bars in a row that can be scrolled; otherwise they share the width. */
  isScrollable?: boolean;
  scrollEnabled?: boolean;
  /** The heights of the outlines that stand where there are no bars. */
  emptyBarDefaultSizes?: readonly number[];
}

interface Look {
  barColor: readonly [ColorValue, ColorValue];
  /** Of the customer's own categories. */
  iconColor: ColorValue;
  percentage: { appearance: TypographyAppearance; colorToken: TypographyColorToken };
}

const BAR_WIDTH = 24;
const EMPTY_BARS = [100, 80, 60, 40, 20];
/** Screen readers meet each bar by itself, but for those of a card, which is read as a whole. */
const EACH = { native: { accessible: true } };
const GRADIENT = { locations: [0.2937, 1], useAngle: true, angle: 360 };
const toHeight = (height: number) => clamp(height, 8, 100);

type BarProps = Omit<Look, 'percentage'> & { item: VerticalChartBarItem; height: number; children: ReactNode };

const Bar = ({ item, height, barColor, iconColor, children }: BarProps) => (
  <Box styles={{ flexDirection: 'column', alignItems: 'center' }}>
    <CategoryIcon name={item.name} category={item.category} customIcon={item.icon} customColor={iconColor} />
    <Box sx={{ w: BAR_WIDTH, br: 'micro', overflow: 'hidden' }} style={{ height }}>
      <LinearGradient {...GRADIENT} colors={barColor.map((value) => ({ value }))} />
    </Box>
    {children}
  </Box>
);

/** Outlines that grow to their heights once they are there. */
const EmptyBars = ({ sizes }: { sizes: readonly number[] }) => {
  const [isShown, show] = useState(false);
  return (
    <Box styles={{ alignItems: 'flex-end' }} onLayout={() => show(true)}>
      {sizes.map((size, index) => (
        <Box key={size} sx={{ ml: index === 0 ? 's4' : 's7' }}>
          <Animation generic={{ height: { value: isShown ? toHeight(size) : 0, duration: 500 } }}>
            <Box sx={{ w: BAR_WIDTH, flexGrow: 1, border: '1px dashed', borderColor: 'color_01.200', br: 'micro' }} />
          </Animation>
        </Box>
      ))}
    </Box>
  );
};

/** Two bars stand away from the edges, three reach from one to the other. */
const SPREAD: Readonly<Record<number, 'space-evenly' | 'space-between' | undefined>> = { 2: 'space-evenly', 3: 'space-between' };

const useLook = createLook<Look>({
  tvq: {
    barColor: ['#A51373', '#C70462'],
    iconColor: 'color_02.100',
    percentage: { appearance: 'microcopy-100-07', colorToken: 'interaction-01-100' },
  },
  qx: {
    barColor: ['color_01.70', 'color_01.70'],
    iconColor: 'color_01.500',
    percentage: { appearance: 'microcopy-100-03', colorToken: 'primary-light' },
  },
});

/** Categories as bars beside the first one, which is as high as bars get. */
export const VerticalChartBars = ({
  items,
  customSpacing = 16,
  isScrollable = true,
  scrollEnabled = true,
  emptyBarDefaultSizes = EMPTY_BARS,
}: VerticalChartBarsProps) => {
  const { percentage, ...look } = useLook();
  const full = items.find(({ size }) => size > 0)?.size ?? 1;
  const bars =
    items.length > 0 ? (
      items.map((item, index) => (
        <Box key={item.id} style={{ marginLeft: index === 0 ? 0 : customSpacing }} accessibility={isScrollable ? EACH : undefined}>
          <Bar {...look} item={item} height={toHeight((item.size * 100) / full)}>
            <Typography {...percentage} sx={{ mt: 's4' }}>
              {Number.isNaN(item.progress) ? UNKNOWN_AMOUNT : `${Math.round(item.progress)}%`}
            </Typography>
          </Bar>
        </Box>
      ))
    ) : (
      <EmptyBars sizes={emptyBarDefaultSizes} />
    );
  if (!isScrollable) {
    const justifyContent = SPREAD[items.length] ?? 'center';
    return <Box sx={{ flexGrow: 1, alignItems: 'flex-end', justifyContent, ph: 's3' }}>{bars}</Box>;
  }
  return (
    <ScrollView horizontal scrollEnabled={scrollEnabled} showsHorizontalScrollIndicator={false} contentContainerStyle={{ flexGrow: 1 }}>
      <Box sx={{ flexGrow: 1, alignItems: 'flex-end', justifyContent: 'center', ph: 's7' }}>{bars}</Box>
    </ScrollView>
  );
};
