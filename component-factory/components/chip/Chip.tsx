import { ChipDefault } from './ChipDefault.tsx';
import { ChipRounded } from './ChipRounded.tsx';
import { ChipSquared } from './ChipSquared.tsx';
import type { ChipDefaultProps, ChipRoundedProps, ChipSquaredProps } from './types.ts';

export type ChipProps =
  | ({ mode?: 'default' } & ChipDefaultProps)
  | ({ mode: 'rounded' } & ChipRoundedProps)
  | ({ mode: 'squared' } & ChipSquaredProps);

/** A small control that can be chosen. */
export const Chip = ({ mode, ...props }: ChipProps) => {
  if (mode === 'rounded') return <ChipRounded {...props} />;
  return mode === 'squared' ? <ChipSquared {...props} /> : <ChipDefault {...props} />;
};
