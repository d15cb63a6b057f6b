/*
 * Builds the header title theme on demand, because the container shadow is chosen by the caller.
 * Measures are common; a local helper fills the light and dark variants.
 */
import {
  ElementSizeObject,
  type HeaderTitleRecord,
  type PlainColor,
  type ShadowToken,
  type TypographyColorToken,
} from '@component-factory/base/theme';
import { NavClose, NavLeft } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

const { palette, spacingNumeric, space } = tokens;

/**
 * Read from the record's light start icon, so the helper accepts exactly the values that field
 * allows.
 */
type IconAppearance = HeaderTitleRecord['light']['default']['startIcon']['appearance'];

export const generateHeaderTitleTheme = ({ containerShadow }: { containerShadow: ShadowToken }): HeaderTitleRecord => {
  // The constant assertions keep sizes and appearance as literal types; without them they would
  // widen to string and no longer fit HeaderTitleRecord. Both icons get the same size and
  // appearance, and both variants the same shadow.
  const variant = (backgroundColor: PlainColor, color: PlainColor, colorToken: TypographyColorToken, appearance: IconAppearance) => ({
    container: { backgroundColor },
    containerShadow,
    content: { color },
    title: { colorToken, appearance: 'microcopy-100-07' as const, numberOfLines: 1 },
    default: {
      startIcon: { size: 'xLarge' as const, appearance, iconSource: NavLeft.Outline },
      endIcon: { size: 'xLarge' as const, appearance, iconSource: NavClose.Outline },
    },
  });
  return {
    blur: 'blur(8px)',
    size: {
      container: { height: ElementSizeObject.xLarge, padding: spacingNumeric.s4, alignItems: 'center' },
      content: { minHeight: ElementSizeObject.small, minWidth: ElementSizeObject.small, margin: space('s0', 's4') },
      avatar: 'medium',
      bottomContainer: { marginBottom: spacingNumeric.s6 },
    },
    light: variant(palette.color_01[50], palette.color_02[100], 'primary-light', 'primary-400'),
    dark: variant(palette.color_01[400], palette.color_01[50], 'primary-dark', 'primary-500'),
  };
};
