export { ExpandableDrawer, type ExpandableDrawerHandle, type ExpandableDrawerProps } from './ExpandableDrawer.tsx';
export { OverlayScreen, type OverlayScreenHandle, type OverlayScreenProps } from './OverlayScreen.tsx';
