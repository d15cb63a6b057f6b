import { useIsFirstRender } from '@component-factory/base';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { PieChart } from './PieChart.tsx';
import type { PieChartProps } from './types.ts';
import { useGlidingAngle } from './useGlidingAngle.ts';

export type PieChartWithOuterLabelsProps = Omit<PieChartProps, 'extraComponents'> & {
  /** What stands outside a slice. */
  externalLabelComponent?: (index: number) => ReactNode;
  /** Moves it from the middle of the slice, at 0, towards its end, at 1, or its start, at -1. */
  externalComponentShift?: number;
  /** Between the slice's edge and the middle of the label. */
  padExternalComponent?: number;
};

type LabelProps = { angle: number; distance: number; rotate: number; isLate: boolean; children: ReactNode };

/** Upright, whatever the turn of the chart. */
const Label = ({ angle, distance, rotate, isLate, children }: LabelProps) => {
  const shown = useGlidingAngle(angle, { isLate });
  const place = useAnimatedStyle(() => ({
    transform: [
      { translateX: distance * Math.sin(shown.value) },
      { translateY: -distance * Math.cos(shown.value) },
      { rotate: `${-rotate}deg` },
    ],
  }));
  return (
    <View pointerEvents="box-none" style={styles.centred}>
      <Animated.View style={place}>{children}</Animated.View>
    </View>
  );
};

/** A pie chart with something of the caller's outside each slice. */
export const PieChartWithOuterLabels = ({
  externalLabelComponent,
  externalComponentShift = 0,
  padExternalComponent = 0,
  ...chart
}: PieChartWithOuterLabelsProps) => {
  const isLate = !useIsFirstRender();
  const drawLabel: PieChartProps['extraComponents'] = (index, start, end, outerRadius) => {
    const label = externalLabelComponent?.(index);
    if (!label) return null;
    const angle = (start + end) / 2 + (externalComponentShift * (end - start)) / 2;
    return (
      <Label angle={angle} distance={outerRadius + padExternalComponent} rotate={chart.rotate ?? 0} isLate={isLate}>
        {label}
      </Label>
    );
  };
  return <PieChart {...chart} extraComponents={drawLabel} />;
};

const styles = StyleSheet.create({ centred: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' } });
