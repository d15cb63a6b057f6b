import { type ColorToken, useColorToken } from '@component-factory/base';
import { Circle, Line, Path, Svg } from 'react-native-svg';
import { AmountState } from '#constants/AmountState.ts';

export interface PerformanceGraphProps {
  state: AmountState;
  averageColor: ColorToken;
  colors: Readonly<Record<AmountState, ColorToken>>;
}

const HEIGHT = 57.5;
const AVERAGE = 28;
/** Where spending gets to, beside the average. */
const ENDS: Readonly<Record<AmountState, number>> = { [AmountState.ABOVE]: 9, [AmountState.SAME]: AVERAGE, [AmountState.BELOW]: 47 };

/** Says in a picture how spending stands beside the average. */
export const PerformanceGraph = ({ state, averageColor, colors }: PerformanceGraphProps) => {
  const toColor = useColorToken();
  const color = toColor(colors[state]);
  const end = ENDS[state];
  return (
    <Svg width="100%" height={HEIGHT} viewBox={`0 0 138 ${HEIGHT}`}>
      <Line x1={2} x2={136} y1={AVERAGE} y2={AVERAGE} stroke={toColor(averageColor)} strokeWidth={1.5} strokeDasharray="4 4" />
      <Path
        d={`M2 ${AVERAGE + 8}C28 ${AVERAGE + 8} 30 ${AVERAGE - 8} 56 ${AVERAGE - 6}S92 ${end} 126 ${end}`}
        stroke={color}
        strokeWidth={3}
        strokeLinecap="round"
        fill="none"
      />
      <Circle cx={126} cy={end} r={5} fill={color} stroke={toColor('color_01.50')} strokeWidth={2} />
    </Svg>
  );
};
