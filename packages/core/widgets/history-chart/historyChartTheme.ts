import type { DesignSystemTheme, HexColor } from '@component-factory/base';
import type { CircleProps, LineProps, PathProps, TextProps } from 'react-native-svg';
import { createMultiAppThemeHook } from '#screen-kit/brand/index.ts';
import type { HistoryGraphOptions } from './generateHistoryGraph.ts';

type Stop = { offset: number; stopColor: string; stopOpacity: number };
type Label = Pick<TextProps, 'textAnchor' | 'fill'> & { y: number };
type Curve = { stopColors: readonly [Stop, Stop]; path: PathProps; circle: CircleProps; label: Label };

export type LineAreaHistoryChartTheme = {
  graphProps: Pick<HistoryGraphOptions, 'svgHorizontalPadding' | 'yHeight' | 'yRangeMax'>;
  svgContainer: { width: string; height: number };
  curves: {
    average: Curve & { horizontalLine: LineProps };
    /** The halo lies behind the circle of a mark, the line leads down to its day. */
    spent: Curve & { circleBackground: CircleProps; verticalLine: LineProps };
  };
};

const common: Pick<LineAreaHistoryChartTheme, 'graphProps' | 'svgContainer'> = {
  graphProps: { svgHorizontalPadding: 0, yHeight: 280, yRangeMax: 10 },
  svgContainer: { width: '100%', height: 300 },
};

const fading = (from: HexColor, stopOpacity: number, to = from): Curve['stopColors'] => [
  { offset: 0, stopColor: from, stopOpacity },
  { offset: 1, stopColor: to, stopOpacity: 0 },
];
const circle = (stroke: HexColor, fill: HexColor): CircleProps => ({ r: 5, stroke, strokeWidth: 2, fill });
const halo = (color: HexColor): CircleProps => ({ r: 6, stroke: `${color}33`, strokeWidth: 12, fill: 'none' });

const lineAreaHistoryChartThemeTvq = (): LineAreaHistoryChartTheme => ({
  ...common,
  curves: {
    average: {
      stopColors: fading('#82C6D9', 0.3),
      path: { stroke: '#9BD1E1', strokeWidth: 1 },
      circle: circle('#9BD1E1', '#FFFFFF'),
      horizontalLine: { stroke: '#505F74', strokeWidth: 1, strokeDasharray: '3,3' },
      label: { textAnchor: 'start', fill: '#505F74', y: -4 },
    },
    spent: {
      stopColors: fading('#D1005D', 0.2, '#C4C4C4'),
      path: { stroke: '#D1005D', strokeWidth: 2 },
      circle: circle('#D1005D', '#FFFFFF'),
      circleBackground: halo('#D1005D'),
      verticalLine: { stroke: '#D1005D', strokeWidth: 1, strokeDasharray: '3,3' },
      label: { textAnchor: 'middle', fill: '#D1005D', y: 15 },
    },
  },
});

const lineAreaHistoryChartThemeQx = ({ colorPalette }: DesignSystemTheme): LineAreaHistoryChartTheme => {
  const { color_01: neutral, color_02: brand, color_03: accent } = colorPalette;
  const dashes: LineProps = { stroke: neutral[200], strokeWidth: 1, strokeDasharray: '5' };
  return {
    ...common,
    curves: {
      average: {
        stopColors: fading(accent[200], 0.3),
        path: { stroke: accent[200], strokeWidth: 2 },
        circle: circle(accent[200], '#FFFFFF'),
        horizontalLine: dashes,
        label: { textAnchor: 'start', fill: '#505F74', y: -12 },
      },
      spent: {
        stopColors: fading(brand[100], 0.2, '#C4C4C4'),
        path: { stroke: brand[100], strokeWidth: 2 },
        circle: circle(brand[100], brand[100]),
        circleBackground: halo(brand[100]),
        verticalLine: dashes,
        label: { textAnchor: 'middle', fill: neutral[500], y: 15 },
      },
    },
  };
};

export const useLineAreaHistoryChartTheme = createMultiAppThemeHook({ tvq: lineAreaHistoryChartThemeTvq, qx: lineAreaHistoryChartThemeQx });
