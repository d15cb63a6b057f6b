import { Keyboard } from '@component-factory/icons/aurelle';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { ComposedElementWithTooltip } from './ComposedElementWithTooltip.tsx';
import { SWITCHING, useIsDrawn } from './switching.ts';

interface ChatKeyboardIconProps {
  visible: boolean;
  /** The question isn't to be answered in writing. */
  disabled: boolean;
  onPress: () => void;
}

const ICON = { source: Keyboard.Outline };
const styles = StyleSheet.create({ icon: { position: 'absolute', right: 68 } });

/** Opens the text field during a question. */
export const ChatKeyboardIcon = ({ visible, disabled, onPress }: ChatKeyboardIconProps) => {
  const { t } = useTranslation();
  const isDrawn = useIsDrawn(visible);
  const opacity = useSharedValue(0);
  useEffect(() => {
    const change = withTiming(visible ? 1 : 0, { duration: SWITCHING });
    opacity.set(visible ? withDelay(SWITCHING, change) : change);
  }, [visible, opacity]);
  const appearing = useAnimatedStyle(() => ({ opacity: opacity.value }));
  if (!isDrawn) return null;
  return (
    <Animated.View style={[styles.icon, appearing]}>
      <ComposedElementWithTooltip
        isUnavailable={disabled}
        icon={ICON}
        fill={disabled ? 'color_01.90' : 'color_02.100'}
        accessibility={{ accessibilityLabel: t('chatbot.homePage.input.write') }}
        onPress={disabled ? undefined : onPress}
      />
    </Animated.View>
  );
};
