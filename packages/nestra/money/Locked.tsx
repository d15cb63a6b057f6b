import type { ReactNode } from 'react';
import { View } from 'react-native';

/** Takes no presses while it is locked. */
export const Locked = ({ isLocked, children }: { isLocked: boolean; children: ReactNode }) => (
  <View style={{ pointerEvents: isLocked ? 'none' : 'auto' }}>{children}</View>
);
