export { Drawer, type DrawerHandle, type DrawerProps } from './Drawer.tsx';
export { DrawerScroller } from './DrawerScroller.tsx';
