export { PopupMenu, type PopupMenuHandle, type PopupMenuProps } from './PopupMenu.tsx';
export type { PopupMenuItemData } from './PopupMenuItem.tsx';
