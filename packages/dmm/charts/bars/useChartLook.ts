import type { ColorValue, TypographyAppearance, TypographyColorToken } from '@component-factory/base';
import { createLook } from '@vantor/core/screen-kit';

interface ChartLook {
  active: ColorValue;
  /** Of all other bars while one is selected. */
  dimmed: ColorValue;
  /** What is still to be paid. */
  secondary: ColorValue;
  secondarySelected: ColorValue;
  stroke: ColorValue;
  label: { appearance: TypographyAppearance; colorToken: TypographyColorToken };
  selectedLabel: TypographyColorToken;
  /** How much is left of the other labels while a bar is selected. */
  dimmedLabels: number;
}

export const useChartLook = createLook<ChartLook>({
  tvq: {
    active: 'color_01.400',
    dimmed: 'color_01.80',
    secondary: 'color_01.80',
    secondarySelected: 'color_01.90',
    stroke: 'color_01.200',
    label: { appearance: 'body-75-03', colorToken: 'interaction-03-100' },
    selectedLabel: 'primary-light',
    dimmedLabels: 1,
  },
  qx: {
    active: 'color_02.400',
    dimmed: 'color_01.80',
    secondary: 'color_01.80',
    secondarySelected: 'color_02.60',
    stroke: 'color_02.400',
    label: { appearance: 'microcopy-100-06', colorToken: 'unset' },
    selectedLabel: 'unset',
    dimmedLabels: 0.65,
  },
});
