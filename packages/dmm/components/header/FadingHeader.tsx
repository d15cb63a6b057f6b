import { StyleSheet, View } from 'react-native';
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { HeaderBase } from './HeaderBase.tsx';
import type { HeaderBaseProps } from './HeaderBaseCore.tsx';

interface FadingHeaderProps extends Pick<HeaderBaseProps, 'onPressLeft' | 'contentRight'> {
  title: string;
  /** How far the page is scrolled. */
  scrollY: SharedValue<number>;
  /** How far the page is scrolled when its name begins to show, and when it does so fully. */
  fadeIn?: readonly [number, number];
  /** How far below its place the name begins, in points. */
  rise?: number;
}

const FADE_IN = [20, 30] as const;

/** The way back; the page's name joins it once the page's own title scrolls away. */
export const FadingHeader = ({ title, scrollY, fadeIn = FADE_IN, rise = 0, ...bar }: FadingHeaderProps) => {
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), fadeIn, [0, 1], Extrapolation.CLAMP),
    transform: [{ translateY: interpolate(scrollY.get(), [0, fadeIn[1]], [rise, 0], Extrapolation.CLAMP) }],
  }));
  return (
    <View style={styles.bar}>
      <Animated.View style={[styles.title, fade]}>
        <HeaderBase title={title} />
      </Animated.View>
      <HeaderBase iconLeft {...bar} />
    </View>
  );
};

const styles = StyleSheet.create({ bar: { overflow: 'hidden' }, title: { position: 'absolute', width: '100%', alignItems: 'center' } });
