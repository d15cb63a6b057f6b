import type { PressableProps } from 'react-native';
import { Pressable as WebPressable } from 'react-native-web';

/** A "selected" button is a browser's pressed one, and a radio button can only be checked there; react-native-web doesn't say so. */
export const Pressable = ({ accessibilityState, 'aria-selected': selected = accessibilityState?.selected, ...props }: PressableProps) => {
  const role = props.role ?? props.accessibilityRole;
  return (
    <WebPressable
      {...props}
      accessibilityState={{ ...accessibilityState, selected: undefined }}
      aria-pressed={role === 'button' ? selected : undefined}
      aria-selected={role === 'button' || role === 'radio' ? undefined : selected}
    />
  );
};
