/*
 * Types alone, with no runtime code: a record holds measures by size, and colours picked by
 * variant, then appearance, then interaction state. Sizes, variants and appearances are all
 * partial, so a reader must cope with a missing entry at each of those levels.
 */
import type { ColorToken, ElementSizeKey, PxText, SurfaceVariant, TypographyAppearance } from '../tokens.ts';

export type LinkSize = 'xxSmall' | 'xSmall' | 'small' | 'medium' | 'large' | 'xLarge';
export type LinkVariant = SurfaceVariant | 'info' | 'success' | 'warning' | 'error' | 'pending' | 'hint';
export type LinkAppearance = 'primary' | 'secondary' | 'tertiary';

type LinkMeasures = { spacing: PxText; leftIconSize: ElementSizeKey; rightIconSize: ElementSizeKey; appearance: TypographyAppearance };
type LinkState = { color: ColorToken };
type FocusedLink = LinkState & { outlineColor: ColorToken; outlineStyle: 'solid'; outlineWidth: number; borderRadius: number };
/**
 * The four base states come as a set, while visited and focused may be absent; focused adds an
 * outline to the colour.
 */
export type LinkStates = Record<'default' | 'hover' | 'pressed' | 'disabled', LinkState> & { visited?: LinkState; focused?: FocusedLink };

export type LinkRecord = {
  sizes: Partial<Record<LinkSize, LinkMeasures>>;
  variants: Partial<Record<LinkVariant, Partial<Record<LinkAppearance, LinkStates>>>>;
};
