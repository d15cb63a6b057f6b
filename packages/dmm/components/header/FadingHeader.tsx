import { StyleSheet, View } from 'react-native';
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { HeaderBase } from './HeaderBase.tsx';
import type { HeaderBaseProps } from './HeaderBaseCore.tsx';

interface FadingHeaderProps extends Pick<HeaderBaseProps, 'onPressLeft' | 'contentRight'> {
  title: string;
  /** How far the page is scrolled. */
  scrollY: SharedValue<number>;
}

/** How far the page is scrolled when its name begins to show in the header, and when it does so fully. */
const FADE_IN = [20, 30];

/** The way back; the page's name joins it once the page's own title scrolls away. */
export const FadingHeader = ({ title, scrollY, ...bar }: FadingHeaderProps) => {
  const fade = useAnimatedStyle(() => ({ opacity: interpolate(scrollY.get(), FADE_IN, [0, 1], Extrapolation.CLAMP) }));
  return (
    <View>
      <Animated.View style={[styles.title, fade]}>
        <HeaderBase title={title} />
      </Animated.View>
      <HeaderBase iconLeft {...bar} />
    </View>
  );
};

const styles = StyleSheet.create({ title: { position: 'absolute', width: '100%', alignItems: 'center' } });
