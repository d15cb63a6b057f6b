import { type ArcChartRecord, Box, type BoxProps, type ColorValue, withTheme, type WithTheme } from '@component-factory/base';
import { orderBy, sum, sumBy } from 'es-toolkit';
import { CircleGraph } from '#circle-graph/index.ts';

export type ArcChartProps = Pick<BoxProps, 'accessibility'> & {
  data: readonly { value: number; color: ColorValue }[];
  appearance?: keyof ArcChartRecord['appearances'];
};

const FULL_TURN = 360;

const Chart = ({ theme: { arcChart }, data, appearance = 'default', accessibility }: ArcChartProps & { theme: WithTheme<'arcChart'> }) => {
  const { diameter, minPercentage, sortable, backgroundColor } = arcChart.configuration;
  const look = arcChart.appearances[appearance] ?? arcChart.appearances.default;
  const { angle, strokeWidth, spaceBetween, height = diameter, rotation = -angle / 2 } = look;

  const known = data.filter(({ value }) => value > 0);
  const entries = sortable ? orderBy(known, ['value'], ['desc']) : known;
  const least = (sumBy(known, ({ value }) => value) * minPercentage) / 100;
  /** Arcs one after the other; what is left of the circle stays empty. */
  const draw = (arcs: ArcChartProps['data']) => {
    const weights = arcs.map(({ value }) => value);
    const rest = sum(weights) * (FULL_TURN / angle - 1);
    return (
      <Box styles={{ position: 'absolute', top: 0, left: 0 }}>
        <CircleGraph
          size={diameter}
          strokeWidth={strokeWidth}
          segmentGap={spaceBetween}
          rotate={rotation}
          data={rest > 0 ? [...weights, rest] : weights}
          onSegment={(index) => ({ color: arcs[index]?.color, render: index < arcs.length })}
        />
      </Box>
    );
  };
  return (
    <Box
      accessibility={{ accessibilityRole: 'image', native: { accessible: true }, ...accessibility }}
      styles={{ width: diameter, height, overflow: 'hidden' }}
    >
      {draw([{ value: 1, color: backgroundColor }])}
      {draw(entries.map(({ value, color }) => ({ value: Math.max(value, least), color })))}
    </Box>
  );
};

/** Shares of a whole along an arc that opens downwards. */
export const ArcChart = withTheme('arcChart')(Chart);
