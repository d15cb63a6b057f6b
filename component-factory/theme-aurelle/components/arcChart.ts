/*
 * Configures the arc chart with fixed settings and token-based spacing. The height is 11 times the
 * nano element's container size, so changing that token resizes the arc too.
 */
import type { ArcChartRecord } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const { elementSize, spacingNumeric } = tokens;

export const ArcChartTheme: ArcChartRecord = {
  configuration: {
    minPercentage: 10,
    diameter: 280,
    sortable: true,
    singleEntry: false,
    multipleEntries: true,
    descriptionTooltip: true,
    backgroundColor: 'transparent',
  },
  activatedScale: 1.3,
  appearances: { default: { spaceBetween: spacingNumeric.s2, strokeWidth: 8, angle: 90, height: 11 * elementSize.nano.container } },
};
