export { currencyMaskInitialOptions, INPUT_MASKS, maskPropKeys } from './INPUT_MASKS.ts';
export { type MaskedValues, resolveMask } from './resolveMask.ts';
export type { MaskDefinition, MaskValue } from './types.ts';
