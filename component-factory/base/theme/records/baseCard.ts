import type { ColorToken, ColorValue } from '../tokens.ts';

export type BaseCardAppearance = 'primary' | 'secondaryDark' | 'secondaryLight' | 'secondarySupport1' | 'secondarySupport2';

export type BaseCardRecord = {
  /** The feedback bar of a card that names no colour. */
  base: { colorTag: ColorValue };
  appearances: Record<BaseCardAppearance, ColorToken>;
};
