import { useScreenDimensions } from '@component-factory/base';
import { Drawer, type DrawerHandle, type DrawerProps } from '@vantor/core/screen-kit';
import type { RefObject } from 'react';

interface AccountsDrawerContainerProps extends Pick<DrawerProps, 'dialog' | 'onCloseEnd' | 'children'> {
  refAccountsDrawer: RefObject<DrawerHandle | null>;
}

/** What stays of the screen above it. */
const ROOM_ABOVE = 160;

/** The drawer in which an account or a vault is chosen. */
export const AccountsDrawerContainer = ({ refAccountsDrawer, ...props }: AccountsDrawerContainerProps) => (
  <Drawer {...props} ref={refAccountsDrawer} maxHeight={useScreenDimensions().height - ROOM_ABOVE} />
);
