export { Overlay, type OverlayProps, useOverlayTheme } from './Overlay.tsx';
export { usePressAfterOpening } from './usePressAfterOpening.ts';
export { SILENT } from './silent.ts';
