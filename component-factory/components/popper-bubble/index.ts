export { Popper, type PopperProps } from './Popper.tsx';
export type { PopperPlacement } from './positions.ts';
export type { PopperHandle } from './usePopperPhase.ts';
