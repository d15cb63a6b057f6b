/*
 * Builds the donut chart colours: a neutral background and two lists of five colours, one for
 * enabled and one for not enabled.
 */
import { donutChartTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const { color_01: neutral, color_03, color_04, color_08, color_09 } = tokens.palette;

export const DonutChartTheme = donutChartTheme({
  background: neutral[70],
  enabled: [color_04[200], neutral[100], color_08[100], color_09[100], color_03[300]],
  notEnabled: [color_03[50], neutral[80], color_08[50], color_09[50], color_03[50]],
});
