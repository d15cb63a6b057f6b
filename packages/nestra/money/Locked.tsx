import { type ReactNode, useEffect } from 'react';
import { Keyboard, View } from 'react-native';

/** Takes no presses while it is locked, and nobody goes on typing. */
export const Locked = ({ isLocked, children }: { isLocked: boolean; children: ReactNode }) => {
  useEffect(() => {
    if (isLocked) Keyboard.dismiss();
  }, [isLocked]);
  return <View style={{ pointerEvents: isLocked ? 'none' : 'auto' }}>{children}</View>;
};
