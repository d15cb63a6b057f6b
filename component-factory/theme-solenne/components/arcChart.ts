/*
 * Sets the behaviour of the arc chart and its two appearances. The default one spans 280 degrees
 * and so leaves a gap of 80, while the strong one is a full circle turned by 45.
 */
import type { ArcChartRecord } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const { palette, elementSize, spacingNumeric } = tokens;

/**
 * The default height is 21 micro containers, so it follows the size tokens.
 */
export const ArcChartTheme: ArcChartRecord = {
  configuration: {
    startAnimationType: 'in-place',
    minPercentage: 10,
    diameter: 190,
    sortable: false,
    singleEntry: true,
    multipleEntries: true,
    descriptionTooltip: false,
    backgroundColor: palette.color_01[70],
  },
  appearances: {
    default: { spaceBetween: spacingNumeric.s1, strokeWidth: 6, angle: 280, height: 21 * elementSize.micro.container },
    strong: { spaceBetween: 1, strokeWidth: 11, angle: 360, rotation: 45 },
  },
};
