import type { DesignSystemTheme, HexColor } from '@component-factory/base';
import { Typography, type TypographyProps } from '@component-factory/components';
import { createMultiAppThemeHook } from '#screen-kit/brand/index.ts';

type HighlightTheme = { highlight: TypographyProps['alternativeStyleProperties'] };

const tinted = (color: HexColor, { borderRadius, spacing: { s2 } }: DesignSystemTheme): HighlightTheme => ({
  highlight: {
    backgroundColor: `${color}33`,
    borderRadius: borderRadius.nano,
    paddingLeft: s2,
    paddingRight: s2,
    marginLeft: s2,
    marginRight: s2,
    overflow: 'hidden',
  },
});

export const useTypographyHighlightTheme = createMultiAppThemeHook({
  tvq: (theme) => tinted(theme.colorPalette.color_01[500], theme),
  qx: (theme) => tinted(theme.colorPalette.color_02[200], theme),
});

/** A text on a tinted ground, such as a word that was searched for. */
export const TypographyHighlight = ({ alternativeStyleProperties, ...props }: TypographyProps) => {
  const { highlight } = useTypographyHighlightTheme();
  return <Typography {...props} alternativeStyleProperties={{ ...highlight, ...alternativeStyleProperties }} />;
};
