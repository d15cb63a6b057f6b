export { holdStill } from './holdStill';
export { LayerContext, useLayerOrigin } from './LayerContext.ts';
export { DOUBLE_TAP } from './LeavingCover.tsx';
export { Portal, type PortalProps } from './Portal.tsx';
export { untilMounted } from './untilMounted.ts';
export { useCloseRequest } from './useCloseRequest.ts';
export { type Dialog, useDialogFocus } from './useDialogFocus.ts';
