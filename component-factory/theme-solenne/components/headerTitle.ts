/*
 * Describes the header title: one set of sizes, and light and dark variants that a single helper
 * makes from a background and a text colour level.
 */
import { ElementSizeObject, type HeaderTitleRecord, type PlainColor, type TypographyColorLevel } from '@component-factory/base/theme';
import { ArrowLeft, Cancel } from '@component-factory/icons/solenne';
import { tokens } from '#tokens/index.ts';

const { palette, spacingNumeric, space } = tokens;

/**
 * Only the background and the title's colour level vary; icons, their appearance and the two-line
 * title limit are the same in both variants. The background is used twice, as the container's fill
 * and as the content's colour.
 */
const variant = (background: PlainColor, colorsLevel: TypographyColorLevel): HeaderTitleRecord['light'] => ({
  container: { backgroundColor: background },
  content: { color: background },
  title: { colorsLevel, appearance: 'subtitle-100-02', numberOfLines: 2 },
  default: {
    startIcon: { appearance: 'primary-500', iconSource: ArrowLeft.Fill, size: 'large' },
    endIcon: { appearance: 'primary-500', iconSource: Cancel.Fill, size: 'large' },
  },
});

export const HeaderTitleTheme: HeaderTitleRecord = {
  blur: 'blur(8px)',
  size: {
    container: { height: ElementSizeObject.large, alignItems: 'center', padding: space('s0', 's5') },
    content: { minHeight: ElementSizeObject.small, minWidth: ElementSizeObject.small },
    avatar: 'small',
    bottomContainer: { marginBottom: spacingNumeric.s6 },
  },
  light: variant(palette.color_01[50], 'primary'),
  dark: variant(palette.color_01[500], 'backDarkPrimary'),
};
