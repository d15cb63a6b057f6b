import type { ColorToken } from '@component-factory/base';
import { createMultiAppHook } from '@vantor/core/screen-kit';
import { CategoriesCarrouselType } from '#enums/CategoriesCarrouselType.ts';

/** One for each of the largest categories, and the last for all others. */
export type CategoryColors = readonly [ColorToken, ColorToken, ColorToken, ColorToken, ColorToken, ColorToken];

const paletteOf = (income: CategoryColors, outcome: CategoryColors) => ({
  getColors: (type: CategoriesCarrouselType) => (type === CategoriesCarrouselType.INCOME ? income : outcome),
});

const tvq = paletteOf(
  ['color_07.200', 'color_02.90', 'color_04.100', 'color_06.100', 'color_02.70', 'color_01.90'],
  ['color_02.100', 'color_15.90', 'color_08.100', 'color_02.70', 'color_04.80', 'color_01.90'],
);
const qx = paletteOf(
  ['color_02.400', 'color_03.200', 'color_04.90', 'color_05.100', 'color_01.100', 'color_01.100'],
  ['color_02.200', 'color_03.200', 'color_08.300', 'color_01.100', 'color_01.100', 'color_01.100'],
);

/** The brand's colours for the categories of a chart, the largest first. */
export const useCategoryColors = createMultiAppHook({ tvq: () => tvq, qx: () => qx });
