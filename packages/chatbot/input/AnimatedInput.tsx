import type { PlainColor } from '@component-factory/base';
import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit/brand';
import { useDelayedValue } from '@vantor/core/screen-kit/hooks';
import { ChatInput, type ChatInputProps } from '@vantor/core/widgets/chat';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { KeyboardEnum } from '#enums/KeyboardEnum.ts';
import { SWITCHING, useIsDrawn } from './switching.ts';

interface AnimatedInputProps extends Pick<ChatInputProps, 'ref' | 'debounce' | 'onChange' | 'onFocus' | 'placeholder'> {
  visible: boolean;
  keyboardType?: KeyboardEnum;
  isFocused: boolean;
  setIsFocused: (isFocused: boolean) => void;
}

const useBorderColor = (isFocused: boolean): PlainColor => {
  const { color_01: neutral, color_02: brand } = useDesignSystemTheme().colorPalette;
  const border = useBorder();
  return isFocused && border.isMarked ? brand[90] : neutral[border.shade];
};
const useBorder = createLook<{ shade: 70 | 90; isMarked: boolean }>({
  tvq: { shade: 90, isMarked: false },
  qx: { shade: 70, isMarked: true },
});

/** What the field leaves the others of the row while it is away. */
const AWAY = 0.18;
const styles = StyleSheet.create({ field: { flexDirection: 'row', flexShrink: 1, flexBasis: 0, overflow: 'hidden' } });

/** The field's share of its row. It takes its room first and is seen then, and goes the other way round. */
const useGrowing = (visible: boolean) => {
  const share = useSharedValue(visible ? 1 : AWAY);
  const opacity = useSharedValue(visible ? 1 : 0);
  useEffect(() => {
    const ease = visible ? Easing.in(Easing.cubic) : Easing.out(Easing.cubic);
    share.set(withDelay(visible ? SWITCHING : 0, withTiming(visible ? 1 : AWAY, { duration: SWITCHING, easing: ease })));
    opacity.set(withDelay(visible ? 0 : SWITCHING, withTiming(visible ? 1 : 0, { duration: SWITCHING })));
  }, [visible, share, opacity]);
  return useAnimatedStyle(() => ({ flexGrow: share.value, opacity: opacity.value }));
};

/** The field in which the customer writes. */
export const AnimatedInput = ({ visible, keyboardType, isFocused, setIsFocused, onFocus, ...field }: AnimatedInputProps) => {
  const isDrawn = useIsDrawn(visible);
  const multiline = useDelayedValue(visible, (current) => !current, 2 * SWITCHING);
  const growing = useGrowing(visible);
  const borderColor = useBorderColor(isFocused);
  if (!isDrawn) return null;
  return (
    <Animated.View style={[styles.field, growing]}>
      <ChatInput
        {...field}
        testID="chatbot-input"
        borderColor={borderColor}
        native={{ keyboardType: keyboardType === KeyboardEnum.Number ? 'decimal-pad' : 'default', returnKeyType: 'none', multiline }}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={() => setIsFocused(false)}
      />
    </Animated.View>
  );
};
