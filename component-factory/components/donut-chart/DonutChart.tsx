import { withTheme, type WithTheme } from '@component-factory/base';
import { sum } from 'es-toolkit';
import { CircleGraph, type CircleGraphProps } from '#circle-graph/index.ts';

export type DonutChartProps = CircleGraphProps & {
  /** What all values are a share of: the rest of the ring stays empty. */
  total?: number;
  /** The rest itself; wins over `total`. */
  remainder?: number;
  /** The others turn pale. */
  selectedSegment?: number;
  hoveredSegment?: number;
};

const Chart = ({
  theme: { donutChart },
  data,
  size,
  total = 0,
  remainder,
  selectedSegment,
  hoveredSegment,
  strokeWidth,
  onSegment,
  ...graph
}: DonutChartProps & { theme: WithTheme<'donutChart'> }) => {
  const rest = remainder || Math.max(0, total - sum(data));
  const width = strokeWidth === undefined ? undefined : { strokeWidth };
  return (
    <CircleGraph
      {...donutChart.getGraphProps(size)}
      {...width}
      {...graph}
      size={size}
      data={rest ? [...data, rest] : data}
      onSegment={(index) => ({
        ...donutChart.getSegmentProps({
          index,
          size,
          isEnabledColor: selectedSegment === undefined || index === selectedSegment,
          isHighlightedStroke: index === selectedSegment || index === hoveredSegment,
          isRemainder: index === data.length,
        }),
        ...width,
        ...onSegment?.(index),
      })}
    />
  );
};

/** A ring of a few values. */
export const DonutChart = withTheme('donutChart')(Chart);
