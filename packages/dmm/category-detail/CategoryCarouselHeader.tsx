import { composeShadow, useSafeAreaInsets } from '@component-factory/base';
import { useDesignSystemTheme } from '@vantor/core/screen-kit';
import { StyleSheet, View } from 'react-native';
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { FadingHeader } from '#components/header/FadingHeader.tsx';

interface CategoryCarouselHeaderProps {
  categoryName: string;
  /** How far the page is scrolled. */
  scrollY: SharedValue<number>;
}

// How far the page is scrolled when they begin to show, and when they do so fully.
const BAND = [20, 100];
const NAME = [90, 110] as const;
/** Of the band, in both brands. */
const SHADOW = { offsetX: 0, offsetY: 2, blurRadius: 3.84, opacity: 0.1, elevation: 5 };

/** The way back. Over the scrolled page it stands on a band, beside the category's name. */
export const CategoryCarouselHeader = ({ categoryName, scrollY }: CategoryCarouselHeaderProps) => {
  const { top } = useSafeAreaInsets();
  const { color_01: colors } = useDesignSystemTheme().colorPalette;
  const { boxShadow } = composeShadow({ ...SHADOW, color: colors[500] });
  const fade = useAnimatedStyle(() => ({ opacity: interpolate(scrollY.get(), BAND, [0, 1], Extrapolation.CLAMP) }));
  return (
    <View style={{ paddingTop: top }}>
      <Animated.View style={[styles.band, { backgroundColor: colors[50], boxShadow }, fade]} />
      <FadingHeader title={categoryName} scrollY={scrollY} fadeIn={NAME} />
    </View>
  );
};

const styles = StyleSheet.create({ band: StyleSheet.absoluteFill });
