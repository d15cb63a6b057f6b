/** In points. */
export const BarAreaChartConstants = {
  /** Of the bars and the labels below them. */
  GRAPH_HEIGHT: 192,
  HEIGHT_LABEL_X_AXIS: 24,
  MARGIN_TOP_LABEL_X_AXIS: 4,
  BAR_WIDTH_LOADING: 14,
  /** A bar takes this share of its place, up to its greatest width. */
  BAR_SHARE: 0.6,
  BAR_WIDTH_MAX: 32,
  BAR_RADIUS: 6,
  BAR_RADIUS_6MONTHS: 8,
  /** Where the bars fade out at both sides. */
  OVERLAY_WIDTH: 12,
  /** Usually between the screen's edge and the chart. */
  GRAPH_CONTAINER_MARGIN: 16,
  /** Of the values at the right of the lines. */
  WIDTH_LABEL_Y_AXIS: 44,
} as const;

const { GRAPH_HEIGHT, HEIGHT_LABEL_X_AXIS, MARGIN_TOP_LABEL_X_AXIS } = BarAreaChartConstants;
/** From the foot line to the top line. */
export const BARS_HEIGHT = GRAPH_HEIGHT - HEIGHT_LABEL_X_AXIS - MARGIN_TOP_LABEL_X_AXIS;
