import type { GestureResponderEvent } from 'react-native';
import { rememberPress } from '#layers/lastPressed.ts';

type Press = (event: GestureResponderEvent) => void;

/** Answers presses, and VoiceOver's double taps: left to itself, it touches the middle of a view and presses what lies over that. */
export const pressProps = (press?: Press, disabled?: boolean | null) => {
  if (!press) return undefined;
  const onPress: Press = (event) => {
    rememberPress(event);
    press(event);
  };
  const onAccessibilityTap = (event?: GestureResponderEvent) => {
    if (event && !disabled) onPress(event);
  };
  return { onPress, onAccessibilityTap };
};
