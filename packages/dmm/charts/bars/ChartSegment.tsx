import { pressProps } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut, type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { getSelectedChartPointIndex } from '#state/base/selectors.ts';
import { BarAreaChartConstants, BARS_HEIGHT } from './BarAreaChartConstants.ts';
import { ChartMarkers } from './ChartMarkers.tsx';
import type { ChartBar } from './generateChartValues.ts';
import type { ChartLayout } from './useChartLayout.ts';
import { useChartLook } from './useChartLook.ts';
import { useDescribeBar } from './useDescribeBar.ts';

const FADE = { duration: 150 };
const ENTRANCE = FadeIn.duration(FADE.duration);
const EXIT = FadeOut.duration(FADE.duration);

/** Shown, or else as faint as `rest` says. */
const useFade = (isShown: boolean, rest = 0) => useAnimatedStyle(() => ({ opacity: withTiming(isShown ? 1 : rest, FADE) }));

interface ButtonProps {
  index: number;
  name: string;
  width: number;
  isSelected: boolean;
  onPress?: (index: number) => void;
}

const BarButton = memo(({ index, name, width, isSelected, onPress }: ButtonProps) => (
  <Pressable
    style={{ width, height: '100%' }}
    accessibilityRole="button"
    accessibilityLabel={name}
    accessibilityState={{ selected: isSelected }}
    {...pressProps(() => onPress?.(index))}
  />
));

const Label = memo(({ text = '', width, isSelected = false }: { text?: string; width: number; isSelected?: boolean }) => {
  const { label, selectedLabel } = useChartLook();
  return (
    <View style={{ width }}>
      <Typography {...label} {...(isSelected && { colorToken: selectedLabel })} textAlign="center" numberOfLines={1}>
        {text}
      </Typography>
    </View>
  );
});

export interface ChartSegmentProps {
  /** The newest first. */
  bars: readonly ChartBar[];
  /** The newest bar's place in the whole chart. */
  firstIndex: number;
  layout: ChartLayout;
  /** How much of their height the bars have reached. */
  growth: SharedValue<number>;
  onPress?: (index: number) => void;
}

/** The bars of a cycle. A selection changes what lies over the drawing, not the drawing. */
export const ChartSegment = memo(({ bars, firstIndex, layout, growth, onPress }: ChartSegmentProps) => {
  const { active, dimmed, secondary, secondarySelected, stroke, dimmedLabels } = useChartLook();
  const describe = useDescribeBar();
  const selectedIndex = useSelector(getSelectedChartPointIndex);
  const selected = bars[selectedIndex - firstIndex];
  const isPlain = selectedIndex === -1;

  const grown = useAnimatedStyle(() => ({ transform: [{ scaleY: growth.get() }] }));
  const plain = useFade(isPlain);
  const labels = useFade(isPlain, dimmedLabels);
  const place = { position: 'absolute', right: (selectedIndex - firstIndex) * layout.itemWidth } as const;
  const leftToRight = bars.map(({ bar }, index) => ({ bar, index: firstIndex + index })).toReversed();
  return (
    <>
      <Animated.View style={[styles.drawing, grown]}>
        <ChartMarkers bars={bars} layout={layout} color={dimmed} secondary={secondary} />
        <Animated.View style={[styles.over, plain]}>
          <ChartMarkers bars={bars} layout={layout} color={active} secondary={secondary} stroke={stroke} />
        </Animated.View>
        {selected && (
          <Animated.View key={selectedIndex} style={place} entering={ENTRANCE} exiting={EXIT}>
            <ChartMarkers bars={[selected]} layout={layout} color={active} secondary={secondarySelected} stroke={stroke} />
          </Animated.View>
        )}
      </Animated.View>
      <View style={styles.labels} aria-hidden importantForAccessibility="no-hide-descendants">
        <Animated.View style={[styles.row, labels]}>
          {leftToRight.map(({ bar, index }) => (
            <Label key={index} text={bar.xAxisLabel} width={layout.itemWidth} />
          ))}
        </Animated.View>
        {selected && (
          <View style={place}>
            <Label text={selected.bar.xAxisLabel} width={layout.itemWidth} isSelected />
          </View>
        )}
      </View>
      <View style={[styles.over, styles.row]}>
        {leftToRight.map(({ bar, index }) => (
          <BarButton
            key={index}
            index={index}
            name={describe(bar)}
            width={layout.itemWidth}
            isSelected={index === selectedIndex}
            onPress={onPress}
          />
        ))}
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  drawing: { height: BARS_HEIGHT, transformOrigin: 'bottom' },
  over: StyleSheet.absoluteFill,
  row: { flexDirection: 'row' },
  labels: { marginTop: BarAreaChartConstants.MARGIN_TOP_LABEL_X_AXIS, height: BarAreaChartConstants.HEIGHT_LABEL_X_AXIS },
});
