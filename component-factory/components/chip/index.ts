export { Chip, type ChipProps } from './Chip.tsx';
export { ChipDefault } from './ChipDefault.tsx';
export { ChipRounded } from './ChipRounded.tsx';
export { ChipSquared } from './ChipSquared.tsx';
export type { ChipDefaultProps, ChipRoundedProps, ChipSquaredProps } from './types.ts';
