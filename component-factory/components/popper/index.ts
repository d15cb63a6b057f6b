export { ClosePopupContext } from './ClosePopupContext.ts';
export type { Placement, PopperMeasurements } from './geometry.ts';
export { poppable } from './poppable.tsx';
export { PopperV2, type PopperV2Props } from './PopperV2.tsx';
export type { PopperHandle, PopperMove } from './types.ts';
export { usePopperEngine } from './usePopperEngine.ts';
