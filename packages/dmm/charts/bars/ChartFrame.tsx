import { Platform, useCurrencyLocale, useSxColors } from '@component-factory/base';
import { LinearGradient } from '@component-factory/components';
import { StyleSheet, View } from 'react-native';
import { G, Line, Svg, Text } from 'react-native-svg';
import { useSelector } from 'react-redux';
import { selectDmmPrivacyMode } from '#state/base/selectors.ts';
import { BarAreaChartConstants, BARS_HEIGHT } from './BarAreaChartConstants.ts';
import { formatNumber } from './formatNumber.ts';

const { GRAPH_HEIGHT, OVERLAY_WIDTH, WIDTH_LABEL_Y_AXIS } = BarAreaChartConstants;
const GREY = '#A5ACB7';
/** The values stand half above the top line. */
const SHIFT_TOP = 8;
/** An iPhone takes the family's regular face for a drawing, unless told its weight. */
const FONT = { fontFamily: 'Montserrat-SemiBold', fontWeight: Platform.is('ios') ? 600 : undefined, fontSize: 11 } as const;
const DIVIDERS = [0, BARS_HEIGHT / 2, BARS_HEIGHT];

export const ChartGridLines = ({ width }: { width: number }) => (
  <Svg style={styles.frame} width={width} height={BARS_HEIGHT + 1}>
    {DIVIDERS.map((y) => (
      <Line key={y} x1={0} x2={width} y1={y + 0.5} y2={y + 0.5} stroke={GREY} strokeWidth={1} opacity={0.5} />
    ))}
  </Svg>
);

interface YAxisProps {
  /** Of the lines, from the top. */
  values: readonly number[];
  /** The middle one gives way to an arrow. */
  hidesMean: boolean;
}

export const ChartYAxisLabels = ({ values, hidesMean }: YAxisProps) => {
  const locale = useCurrencyLocale();
  const [fill] = useSxColors(['color_01.200']);
  const isPrivate = useSelector(selectDmmPrivacyMode);
  if (isPrivate) return null;
  return (
    <View style={styles.values} aria-hidden importantForAccessibility="no-hide-descendants">
      <Svg width={WIDTH_LABEL_Y_AXIS} height={BARS_HEIGHT + 2 * SHIFT_TOP}>
        <G y={SHIFT_TOP + 4} fill={fill} {...FONT}>
          {values.map((value, line) =>
            hidesMean && line === 1 ? null : (
              <Text key={DIVIDERS[line]} x={WIDTH_LABEL_Y_AXIS - 8} y={DIVIDERS[line]} textAnchor="end">
                {formatNumber(value, locale)}
              </Text>
            ),
          )}
        </G>
      </Svg>
    </View>
  );
};

const FADE = [
  { value: 'color_01.50', opacity: 100 },
  { value: 'color_01.50', opacity: 0 },
] as const;

/** What scrolls goes out at both ends. */
export const ChartSideFades = () => (
  <>
    <View style={[styles.fade, { left: 0 }]}>
      <LinearGradient colors={FADE} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} />
    </View>
    <View style={[styles.fade, { right: 0 }]}>
      <LinearGradient colors={FADE} start={{ x: 1, y: 0 }} end={{ x: 0, y: 0 }} />
    </View>
  </>
);

const styles = StyleSheet.create({
  frame: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
  values: { position: 'absolute', top: -SHIFT_TOP, right: 0, pointerEvents: 'none' },
  fade: { position: 'absolute', top: 0, width: OVERLAY_WIDTH, height: GRAPH_HEIGHT, pointerEvents: 'none' },
});
