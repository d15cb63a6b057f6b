import { Box, type TypographyAppearance } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { NavClose } from '@component-factory/icons/aurelle';
import { createLook } from '@vantor/core/screen-kit/brand';
import { useDelayedValue } from '@vantor/core/screen-kit/hooks';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { SWITCHING, useIsDrawn } from './switching.ts';

interface ChatContextBarProps {
  visible: boolean;
  exitMessage?: string;
  onPress: () => void;
}

const useAppearance = createLook<TypographyAppearance>({ tvq: 'body-75-02', qx: 'microcopy-100-02' });
const OUTSIDE = -500;
const SPRING = { damping: 16, stiffness: 100, mass: 1 };
const GLYPH = { source: NavClose.Fill };
/** Clear of the buttons at the row's end. */
const styles = StyleSheet.create({ bar: { position: 'absolute', left: 0, right: 116 } });

const DrawnBar = ({ visible, exitMessage, onPress }: ChatContextBarProps) => {
  const { t } = useTranslation();
  const text = useDelayedValue(exitMessage || t('chatbot.contextBar.title'), () => !visible, 2 * SWITCHING); // leaves as it was
  const appearance = useAppearance();
  const offset = useSharedValue(0);
  useEffect(() => offset.set(visible ? withSpring(0, SPRING) : withTiming(OUTSIDE, { duration: SWITCHING })), [visible, offset]);
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));
  return (
    <Animated.View style={[styles.bar, sliding]}>
      <Box styles={{ alignItems: 'center' }} accessibility={{ accessibilityRole: 'button' }} onPress={onPress}>
        <ComposedElement size="small" icon={GLYPH} fill="color_02.100" />
        <Box sx={{ pl: 's2' }} styles={{ flexShrink: 1 }}>
          <Typography appearance={appearance} numberOfLines={2} sx={{ color: 'color_02.100' }}>
            {text}
          </Typography>
        </Box>
      </Box>
    </Animated.View>
  );
};

/** Leads out of the question that is open. */
export const ChatContextBar = (props: ChatContextBarProps) => useIsDrawn(props.visible) && <DrawnBar {...props} />;
