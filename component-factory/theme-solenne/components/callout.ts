/*
 * Produces the callout theme from an optional shadow: fixed sizes and three appearances. An inner
 * helper makes an appearance from a divider colour, an icon fill and a text colour token, while
 * the content background and the shadow are common to all three.
 */
import {
  calloutAnimation,
  type CalloutItem,
  type CalloutRecord,
  type PlainColor,
  type ShadowToken,
  type TypographyColorToken,
} from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const { palette, spacing, spacingNumeric, space, borderRadius } = tokens;
const { color_01: neutral, color_02: brand } = palette;

/** An item looks the same in all its states. */
export const generateCalloutTheme = ({ shadow }: { shadow?: ShadowToken }): CalloutRecord => {
  const appearance = (
    borderColor: PlainColor,
    fill: PlainColor,
    typographyColorToken: TypographyColorToken,
  ): CalloutRecord['appearances']['primary'] => {
    // A missing shadow becomes an empty object, so content.shadow is always set.
    const item: CalloutItem = {
      icon: { fill },
      content: { backgroundColor: neutral[50], shadow: shadow ?? {} },
      typographyColorToken,
    };
    // The five states hold the same object, not copies, so changing one of them in place would
    // change the others too.
    return { divider: { borderColor }, default: item, disabled: item, hover: item, pressed: item, selected: item };
  };
  // Secondary and tertiary give the divider the same neutral[50] as the content background; only
  // primary uses a different shade for it.
  return {
    animation: calloutAnimation(400),
    size: {
      listItem: { padding: space('s0', 's6'), height: 56 },
      listItemInnerContainer: { flex: 1, alignItems: 'center', paddingRight: spacingNumeric.s7 },
      contentArea: {
        marginTop: spacing.s6,
        marginBottom: spacing.s6,
        marginLeft: spacing.s6,
        marginRight: spacing.s6,
        borderRadius: borderRadius.nano,
      },
      titleMargin: spacingNumeric.s6,
      textAppearance: 'body-100-01',
    },
    appearances: {
      primary: appearance(neutral[80], neutral[500], 'primary-light'),
      secondary: appearance(neutral[50], brand[100], 'link-default-light'),
      tertiary: appearance(neutral[50], brand[400], 'primary-light'),
    },
  };
};
