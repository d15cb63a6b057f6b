import { Box, useScreenDimensions, useTypography } from '@component-factory/base';
import { clamp } from 'es-toolkit';
import { useId } from 'react';
import { Circle, Defs, G, Line, LinearGradient, Path, Stop, Svg, Text } from 'react-native-svg';
import { generateHistoryGraph, type HistoryGraph, type HistoryGraphOptions, type HistoryPoint } from './generateHistoryGraph.ts';
import { type LineAreaHistoryChartTheme, useLineAreaHistoryChartTheme } from './historyChartTheme.ts';

export type LineAreaHistoryChartProps = Partial<Omit<HistoryGraphOptions, 'containerWidth'>> & {
  data?: { points: readonly HistoryPoint[] };
  /** The screen's when absent. */
  graphWidth?: number;
  /** Beside the highest average, and under each marked day. */
  labels: { average: string; today: string };
};

/** Of its width: a day near the edge is named within the drawing. */
const HALF_DAY_LABEL = 20;

type Curves = LineAreaHistoryChartTheme['curves'];
type LineAreaProps = { look: Curves['average' | 'spent']; shape: HistoryGraph['averageLineArea'] };

const LineArea = ({ look: { stopColors, path }, shape: { line, area } }: LineAreaProps) => {
  const id = useId();
  return (
    <>
      <Defs>
        <LinearGradient id={id} x1={0} y1={0} x2={0} y2={1}>
          {stopColors.map((stop) => (
            <Stop key={stop.offset} {...stop} />
          ))}
        </LinearGradient>
      </Defs>
      <Path {...path} d={line.path} fill="none" />
      <Path d={area.path} fill={`url(#${id})`} />
    </>
  );
};

/** What a customer has spent, day by day, over what is usual. */
export const LineAreaHistoryChart = ({ data, graphWidth, labels, ...options }: LineAreaHistoryChartProps) => {
  const { graphProps, svgContainer, curves } = useLineAreaHistoryChartTheme();
  const { width } = useScreenDimensions();
  const { fontFamily, fontWeight } = useTypography({ fontWeight: 'semiStrong' });
  const settings = { ...graphProps, containerWidth: graphWidth ?? width, ...options };
  const graph = generateHistoryGraph({ ...settings, data: data ?? { points: [] } });

  const { average, spent } = curves;
  const font = { fontFamily, fontWeight, fontSize: 12 };
  return (
    <Box
      styles={{ width: '100%' }}
      accessibility={{ native: { accessible: true }, accessibilityRole: 'image', accessibilityLabel: `${labels.average}, ${labels.today}` }}
    >
      <Svg {...svgContainer}>
        <LineArea look={average} shape={graph.averageLineArea} />
        <LineArea look={spent} shape={graph.spentLineArea} />
        {graph.spentMarks.map(({ x, y }) => (
          <G key={x} x={x}>
            <Line {...spent.verticalLine} y1={y} y2={settings.yHeight} />
            <Circle {...spent.circleBackground} cy={y} />
            <Circle {...spent.circle} cy={y} />
            <Text
              {...font}
              {...spent.label}
              x={clamp(x, HALF_DAY_LABEL, settings.containerWidth - HALF_DAY_LABEL) - x}
              y={settings.yHeight + spent.label.y}
            >
              {labels.today}
            </Text>
          </G>
        ))}
        {graph.averageMarks.map(({ x, y }) => (
          <Circle key={x} {...average.circle} cx={x} cy={y} />
        ))}
        <G y={graph.maxAverageY}>
          <Text {...font} {...average.label}>
            {labels.average}
          </Text>
          <Line {...average.horizontalLine} x2="100%" />
        </G>
      </Svg>
    </Box>
  );
};
