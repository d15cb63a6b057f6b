export { Overlay, type OverlayProps, useOverlayTheme } from './Overlay.tsx';
