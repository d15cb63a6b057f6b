export { DOUBLE_TAP, DoubleTapCover } from './DoubleTapCover.tsx';
export { holdStill } from './holdStill';
export { LayerContext, useLayerOrigin } from './LayerContext.ts';
export { Portal, type PortalProps } from './Portal.tsx';
export { untilMounted } from './untilMounted.ts';
export { useCloseRequest } from './useCloseRequest.ts';
export { type Dialog, useDialogFocus } from './useDialogFocus.ts';
