import type { ReactNode } from 'react';
import { DrawerNative } from '#drawer-native/index.ts';

export type DrawerProps = { visible: boolean; onClose: () => void; children?: ReactNode };

/** Holds the picker at the bottom of the screen, as high as its content. */
export const Drawer = (props: DrawerProps) => <DrawerNative {...props} isExtensible={false} useScrollView={false} />;
