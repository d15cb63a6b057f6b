import type { IconForm } from '../../icon/types.ts';
import type { ColorFamily, ColorToken } from '../tokens.ts';

export type CloseButtonAppearance = 'primary' | 'secondary' | 'tertiary';
export type CloseButtonVariant = 'light' | 'dark';

export type CloseButtonColors = {
  background: ColorFamily;
  foreground: ColorToken;
  /** Steps by which the background's shades move. */
  shift: number;
  intensity?: { hover: number; pressed: number };
  /** Paints no background: the glyph takes the interaction's colour. */
  bypassBackground?: boolean;
};

export type CloseButtonRecord = { icon: IconForm } & Record<CloseButtonAppearance, Record<CloseButtonVariant, CloseButtonColors>>;
