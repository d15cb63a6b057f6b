/*
 * Types the arc chart's theme record: one configuration that the appearances share, a required
 * `default` appearance, and a `strong` one and an activated scale that may both be absent.
 */
import type { PlainColor } from '../tokens.ts';

export type ArcChartAppearance = { spaceBetween: number; strokeWidth: number; angle: number; height?: number; rotation?: number };

export type ArcChartRecord = {
  configuration: {
    startAnimationType?: 'in-place';
    minPercentage: number;
    diameter: number;
    sortable: boolean;
    singleEntry: boolean;
    multipleEntries: boolean;
    descriptionTooltip: boolean;
    backgroundColor: PlainColor;
  };
  activatedScale?: number;
  appearances: { default: ArcChartAppearance; strong?: ArcChartAppearance };
};
