import { type ColorValue, useSxColors } from '@component-factory/base';
import { memo } from 'react';
import { Path, Svg } from 'react-native-svg';
import { BARS_HEIGHT } from './BarAreaChartConstants.ts';
import type { ChartBar } from './generateChartValues.ts';
import { markerPath } from './markerPath.ts';
import type { ChartLayout } from './useChartLayout.ts';

interface ChartMarkersProps {
  /** The newest first; it stands at the right. */
  bars: readonly ChartBar[];
  layout: ChartLayout;
  color: ColorValue;
  secondary: ColorValue;
  stroke?: ColorValue;
}

/** Neighbouring bars in one drawing, with one path for each colour. */
export const ChartMarkers = memo(({ bars, layout: { itemWidth, rectWidth, radius }, ...colors }: ChartMarkersProps) => {
  const [color, secondary, stroke] = useSxColors([colors.color, colors.secondary, colors.stroke]);
  const draw = (heightOf: (bar: ChartBar) => number) =>
    bars
      .map((bar, index) => {
        const left = (bars.length - index - 1) * itemWidth + (itemWidth - rectWidth) / 2;
        return markerPath({ left, width: rectWidth, height: heightOf(bar), radius });
      })
      .join('');
  return (
    <Svg width={bars.length * itemWidth} height={BARS_HEIGHT}>
      <Path d={draw(({ y2 }) => y2)} fill={secondary} stroke={stroke} strokeWidth={1.5} />
      <Path d={draw(({ y }) => y)} fill={color} />
    </Svg>
  );
});
