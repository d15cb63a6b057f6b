export { Drawer, type DrawerProps } from './Drawer.tsx';
export type { DrawerHandle, DrawerStatus } from './DrawerCore.tsx';
export type { DrawerDrag, DrawerDragOutcome } from './HandleRow.tsx';
