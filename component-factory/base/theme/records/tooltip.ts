/*
 * Types the tooltip's record and builds its colour variants. `tooltipVariants` passes three colour
 * pairs through one helper, so the variants share the size, appearance and inset of their close
 * button and differ only in colours and in the button's own variant. The caller chooses that last
 * one for each tooltip variant.
 */
import type { SxRecord } from '#styles/types.ts';
import type { IconForm } from '../../icon/types.ts';
import type {
  ColorFamily,
  ColorToken,
  ElementSizeKey,
  FontWeightKey,
  SpacingToken,
  TypographyAppearance,
  TypographySizeKey,
} from '../tokens.ts';

/** What a record hands to the kit's plain text. */
export type PlainTextLook = {
  /**
   * Each field may be left out, so a record names only what it wants to set.
   */
  appearance?: TypographyAppearance;
  fontSize?: TypographySizeKey;
  fontWeight?: FontWeightKey;
  color?: ColorToken;
  sx?: SxRecord;
};

export type TooltipVariant = 'light' | 'dark' | 'neutral';
type VariantLook = {
  container: { backgroundColor: ColorToken; foregroundColor: ColorToken };
  closeButton: {
    size: ElementSizeKey;
    appearance: 'primary';
    variant: 'light' | 'dark';
    container: { top: SpacingToken; right: SpacingToken };
  };
};

export type TooltipRecord = {
  indicator: { element: IconForm; size: ElementSizeKey };
  container: { radius: ElementSizeKey; minWidth: number; maxWidth: number; padding: SpacingToken; gap: SpacingToken };
  trigger: { icon: IconForm; size: ElementSizeKey; backgroundColor: ColorFamily; foregroundColor: ColorToken };
  title: PlainTextLook;
  description: PlainTextLook;
  /** Named after the surface below: on a light one the bubble is dark. */
  variant: Record<TooltipVariant, VariantLook>;
};

/** `inset`: the close button's distance from the corner. */
export const tooltipVariants = (inset: SpacingToken, closeButtons: Record<TooltipVariant, 'light' | 'dark'>): TooltipRecord['variant'] => {
  // The one inset serves as both `top` and `right`, which keeps the button equally far from both
  // edges.
  const look = (backgroundColor: ColorToken, foregroundColor: ColorToken, variant: 'light' | 'dark'): VariantLook => ({
    container: { backgroundColor, foregroundColor },
    closeButton: { size: 'xxSmall', appearance: 'primary', variant, container: { top: inset, right: inset } },
  });
  // `light` and `dark` swap the same two shades, 400 and 50, between bubble and text. `neutral`
  // keeps the text shade of `dark` but puts it on shade 80.
  return {
    light: look('color_01.400', 'color_01.50', closeButtons.light),
    dark: look('color_01.50', 'color_01.400', closeButtons.dark),
    neutral: look('color_01.80', 'color_01.400', closeButtons.neutral),
  };
};
