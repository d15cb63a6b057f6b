export { Drawer, type DrawerProps } from './Drawer.tsx';
export type { DrawerHandle } from './DrawerCore.tsx';
export type { DrawerStatus } from './DrawerFrame.ts';
export type { DrawerDrag, DrawerDragOutcome } from './HandleRow.tsx';
