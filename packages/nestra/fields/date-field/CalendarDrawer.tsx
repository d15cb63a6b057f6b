/*
 * Wraps the design system's drawer around the given content. The parent owns `visible`: a press on
 * the overlay, a close request and a long enough drag just call `onClose`.
 */
import { Box, type Dialog } from '@component-factory/base';
import { Drawer, type DrawerDrag } from '@component-factory/components';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type CalendarDrawerProps = { visible: boolean; dialog: Dialog; onClose: () => void; children: ReactNode };

/** Comes up from the bottom; pulled down by more than half, it goes. */
export const CalendarDrawer = ({ visible, dialog, onClose, children }: CalendarDrawerProps) => {
  const { bottom } = useSafeAreaInsets();
  // With a `size` of 150 and an `offset` of 250, half the sum is 200, so it closes; at exactly
  // half it stays.
  const closeWhenLow = ({ size, offset }: DrawerDrag) => (size < (size + offset) / 2 ? onClose : undefined);
  return (
    <Drawer
      handle="bar"
      visible={visible}
      dialog={dialog}
      overlay={{ blur: true, onPress: onClose }}
      onCloseRequest={onClose}
      onDrag={closeWhenLow}
    >
      <Box styles={{ flexDirection: 'column', width: '100%', paddingBottom: bottom + 24 }}>{children}</Box>
    </Drawer>
  );
};
