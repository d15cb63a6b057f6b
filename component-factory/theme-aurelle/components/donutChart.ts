/*
 * Picks the donut chart's background and its segment colours for the enabled and not enabled
 * states.
 */
import { donutChartTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const { color_01: neutral, color_02: brand, color_15: violet } = tokens.palette;

/**
 * Both lists hold five colours with their hues in the same order.
 */
export const DonutChartTheme = donutChartTheme({
  background: neutral[80],
  enabled: [brand[100], neutral[100], violet[90], violet[70], brand[300]],
  notEnabled: [brand[50], neutral[80], violet[60], violet[50], brand[60]],
});
