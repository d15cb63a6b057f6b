/** The period that a chart shows. The first three are also the positions of the period's tabs. */
export const VisualizationMode = {
  /** The days of the selected cycle. */
  DAILY: 0,
  /** Six cycles, a point each. */
  MONTHS6: 1,
  /** Twelve cycles, a point each. */
  MONTHS12: 2,
  /** The days of a cycle that has ended. */
  CLOSED_CYCLE: 3,
} as const;
export type VisualizationMode = (typeof VisualizationMode)[keyof typeof VisualizationMode];
