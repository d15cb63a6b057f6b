import { UNREACHABLE } from '@component-factory/base';
import { type ReactNode, useEffect } from 'react';
import { Keyboard, View } from 'react-native';

/** Out of everybody's reach while it is locked: neither fingers, keys nor screen readers change what it holds. */
export const Locked = ({ isLocked, children }: { isLocked: boolean; children: ReactNode }) => {
  useEffect(() => {
    if (isLocked) Keyboard.dismiss();
  }, [isLocked]);
  return (
    <View {...(isLocked && UNREACHABLE)} style={{ pointerEvents: isLocked ? 'none' : 'auto' }}>
      {children}
    </View>
  );
};
