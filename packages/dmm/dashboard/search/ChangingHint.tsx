import { Typography, type TypographyProps } from '@component-factory/components';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export const HINTS = [
  'DMM.dashboard.searchMoreSearchByPlaceholder0',
  'DMM.dashboard.searchMoreSearchByPlaceholder1',
  'DMM.dashboard.searchMoreSearchByPlaceholder2',
  'DMM.dashboard.searchMoreSearchByPlaceholder3',
] as const;

/** Milliseconds: a hint stands still, then it leaves, and the next one comes in as long. */
const PAUSE = 2500;
const STEP = 300;
const WAY = 30;

/** Which hint is shown, and how far the change to the next one is: it takes its place half-way, at 0.5. */
const useChange = () => {
  const [turn, setTurn] = useState(0);
  const progress = useSharedValue(0);

  useFocusEffect(
    useCallback(() => {
      const advance = () => setTurn((before) => before + 1);
      const comeIn = () => {
        'worklet';
        scheduleOnRN(advance);
        progress.set(withTiming(1, { duration: STEP }, (finished) => finished && progress.set(0)));
      };
      const change = () => {
        progress.set(withTiming(0.5, { duration: STEP }, (finished) => finished && comeIn()));
        timer = setTimeout(change, 2 * STEP + PAUSE);
      };
      let timer = setTimeout(change, PAUSE);
      return () => clearTimeout(timer);
    }, [progress]),
  );
  return { hint: HINTS[turn % HINTS.length] ?? HINTS[0], progress };
};

/** Its offset and opacity at the start, in the middle and at the end of a change. */
const useLayer = (progress: SharedValue<number>, offsets: readonly number[], opacities: readonly number[]) =>
  useAnimatedStyle(() => ({
    opacity: interpolate(progress.value, [0, 0.5, 1], opacities),
    transform: [{ translateY: interpolate(progress.value, [0, 0.5, 1], offsets) }],
  }));

/** Tells one after the other what can be searched for. */
export const ChangingHint = (props: Pick<TypographyProps, 'appearance' | 'colorToken'>) => {
  const { t } = useTranslation();
  const { hint, progress } = useChange();
  const leaving = useLayer(progress, [0, -WAY, -WAY], [1, 0, 0]);
  const coming = useLayer(progress, [WAY, WAY, 0], [0, 0, 1]);
  const text = (
    <Typography {...props} textAlign="left" numberOfLines={1}>
      {t(hint)}
    </Typography>
  );
  return (
    <View aria-hidden style={styles.window}>
      <Animated.View style={[styles.layer, leaving]}>{text}</Animated.View>
      <Animated.View style={[styles.layer, coming]}>{text}</Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({ window: { width: 82, height: 20 }, layer: { position: 'absolute', top: 0, left: 0 } });
