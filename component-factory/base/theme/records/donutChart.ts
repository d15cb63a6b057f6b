/*
 * Gives a donut chart its measures and colours as two functions of the chart's size and a
 * segment's state. Lengths are percentages of the size, so proportions hold at any scale.
 */
import type { PlainColor } from '../tokens.ts';

export type DonutSegment = {
  index: number;
  /** The whole chart's size. */
  size: number;
  isEnabledColor: boolean;
  isHighlightedStroke: boolean;
  isRemainder: boolean;
};

type DonutColors = { background: PlainColor; enabled: readonly PlainColor[]; notEnabled: readonly PlainColor[] };

const percent = (share: number, size: number) => (share * size) / 100;

/** Segments beyond the lists' end start again with their first colour. */
export const donutChartTheme = ({ background, enabled, notEnabled }: DonutColors) => ({
  getGraphProps: (size: number) => ({
    background,
    backgroundWidth: percent(5.5, size),
    segmentGap: percent(3, size),
    strokeWidth: percent(9, size),
    additionalSvgSize: percent(4, size),
  }),
  getSegmentProps: ({ index, size, isEnabledColor, isHighlightedStroke, isRemainder }: DonutSegment) => {
    // With two colours, index 2 takes the first again. An empty list makes the remainder NaN and
    // the lookup undefined, so the background colour is used.
    const colors = isEnabledColor ? enabled : notEnabled;
    return {
      strokeWidth: percent(isHighlightedStroke ? 13 : 9, size),
      color: colors[index % colors.length] ?? background,
      render: !isRemainder,
    };
  },
});

export type DonutChartRecord = ReturnType<typeof donutChartTheme>;
