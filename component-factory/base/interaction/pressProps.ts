import type { GestureResponderEvent } from 'react-native';
import { rememberPress } from '#layers/lastPressed.ts';

type Press = (event: GestureResponderEvent) => void;

/** Answers presses, and VoiceOver's double taps: left to itself, it touches the middle of a view and presses what lies over that. */
export const pressProps = (press?: Press, disabled?: boolean | null) => {
  if (!press) return undefined;
  let isHandled = false;
  const onPress: Press = (event) => {
    if (isHandled) return; // a busy phone hands over both taps of a double tap before it draws what the first one does
    isHandled = true;
    queueMicrotask(() => {
      isHandled = false;
    });
    rememberPress(event);
    press(event);
  };
  const onAccessibilityTap = (event?: GestureResponderEvent) => {
    if (event && !disabled) onPress(event);
  };
  return { onPress, onAccessibilityTap };
};
