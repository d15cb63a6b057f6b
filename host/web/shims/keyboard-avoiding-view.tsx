import { useSyncExternalStore } from 'react';
import type { KeyboardAvoidingViewProps, ViewStyle } from 'react-native';
import { View } from 'react-native-web';
import { keyboardHeight, subscribeToKeyboard } from './keyboard.ts';

/** Makes room for the on-screen keyboard; react-native-web's own doesn't. It is taken to reach the screen's lower edge. */
export const KeyboardAvoidingView = ({
  behavior,
  enabled = true,
  keyboardVerticalOffset = 0,
  contentContainerStyle: _style,
  style,
  ...props
}: KeyboardAvoidingViewProps) => {
  const size = useSyncExternalStore(subscribeToKeyboard, keyboardHeight);
  const room = enabled && size > 0 ? size + keyboardVerticalOffset : 0;
  const styles: Record<NonNullable<typeof behavior>, ViewStyle> = {
    height: { maxHeight: `calc(100% - ${room}px)` as '100%' },
    padding: { paddingBottom: room },
    position: { bottom: room },
  };
  return <View {...props} style={[style, behavior && room > 0 && styles[behavior]]} />;
};
