import { Box, type ColorValue } from '@component-factory/base';
import { useHeldItem } from '@vantor/core/widgets';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

const FADE = { duration: 200 };
const FADED = 0.3;

interface HeldRowProps {
  backgroundColor: ColorValue;
  children: ReactNode;
}

/** The card of a row: raised while it is held, faint while another one is. */
export const HeldRow = ({ backgroundColor, children }: HeldRowProps) => {
  const { id, heldId } = useHeldItem();
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(heldId.value === '' || heldId.value === id ? 1 : FADED, FADE) }));
  const raise = useAnimatedStyle(() => ({ opacity: withTiming(heldId.value === id ? 1 : 0, FADE) }));
  return (
    <Animated.View style={[styles.row, fade]}>
      <Animated.View style={[styles.shadow, raise]}>
        <Box sx={{ shadow: 'shadow_03', br: 'xxxSmall', bg: backgroundColor }} styles={{ flex: 1 }} />
      </Animated.View>
      <Box sx={{ br: 'xxxSmall', bg: backgroundColor }} styles={{ flexDirection: 'column', overflow: 'hidden' }}>
        {children}
      </Box>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  row: { width: '100%', paddingHorizontal: 8, paddingVertical: 4 },
  shadow: { ...StyleSheet.absoluteFill, marginHorizontal: 8, marginVertical: 4, pointerEvents: 'none' },
});
