import { Box, useHandler } from '@component-factory/base';
import { ComposableTypography, ComposedElement, Typography, useActionLabels } from '@component-factory/components';
import { NavClose } from '@component-factory/icons/aurelle';
import { ConvertPxToNumber, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useGetCompartmentWidth } from './gridSizing.ts';

const DELAY = 1000;
const ENTRY = { duration: 300, easing: Easing.bezier(0.35, 1.55, 0.65, 1) };
const EXIT = { duration: 250, easing: Easing.bezier(0.5, -0.5, 0.25, 1) };
const POINTER = 20;

/** Slides out from behind the tile above it, and back. */
const useSlide = (room: number, onGone: () => void) => {
  const height = useSharedValue(0);
  const offset = useSharedValue(0);
  const opacity = useSharedValue(0);

  const enter = ({ nativeEvent }: LayoutChangeEvent) => {
    const measured = nativeEvent.layout.height;
    if (height.get() || !measured) return;
    height.set(measured);
    offset.set(-measured - room);
    // It may be higher than the tile in front of it.
    opacity.set(withDelay(DELAY, withTiming(1)));
    offset.set(withDelay(DELAY, withTiming(0, ENTRY)));
  };
  const leave = () => {
    opacity.set(withTiming(0));
    offset.set(
      withTiming(-height.get() - room, EXIT, (isFinished) => {
        if (isFinished) scheduleOnRN(onGone);
      }),
    );
  };
  const style = useAnimatedStyle(() => ({ opacity: opacity.value, transform: [{ translateY: offset.value }] }));
  return { enter, leave, style };
};

/** Tells new customers, under their money box, what it is for. */
export const InitTooltip = ({ onPressCloseInitTooltip }: { onPressCloseInitTooltip: () => void }) => {
  const { t } = useTranslation();
  const { close } = useActionLabels();
  const width = useGetCompartmentWidth();
  const { colorPalette, borderRadius, spacing } = useDesignSystemTheme();
  const { enter, leave, style } = useSlide(ConvertPxToNumber(spacing.s6), useHandler(onPressCloseInitTooltip));
  const backgroundColor = colorPalette.color_07[70];
  return (
    <Animated.View onLayout={enter} style={[styles.bubble, { width, marginBottom: ConvertPxToNumber(spacing.s5) }, style]}>
      <View style={[styles.pointer, { backgroundColor }]} />
      <View style={{ backgroundColor, borderRadius: borderRadius.xxxSmall }}>
        <Box styles={{ flexDirection: 'column' }} sx={{ p: 's5' }}>
          <Typography appearance="body-100-04" lineHeight="distant" sx={{ pr: 's7' }}>
            {t('nestra.dashboard.initTooltip.title')}
          </Typography>
          <ComposableTypography
            text={t('nestra.dashboard.initTooltip.text')}
            baseProps={{ appearance: 'microcopy-100-02' }}
            tags={{ b: { appearance: 'microcopy-100-04', fontWeight: 'strong' } }}
          />
        </Box>
        <ComposedElement
          mode="inner"
          size="xSmall"
          icon={{ source: NavClose.Fill }}
          fill="color_01.200"
          sx={{ position: 'absolute', top: 8, right: 8 }}
          accessibility={{ accessibilityLabel: close }}
          onPress={leave}
        />
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  bubble: { zIndex: -1 },
  pointer: {
    width: POINTER,
    height: POINTER,
    marginBottom: -POINTER / 2,
    alignSelf: 'center',
    transform: [{ rotate: '45deg' }],
  },
});
