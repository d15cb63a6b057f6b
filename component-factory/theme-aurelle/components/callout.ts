/*
 * Generates the callout theme for a given shadow. The helpers live inside the generator because
 * raised items capture that shadow, while touched items drop it. Three appearances are then
 * assembled from these pieces, two of them by the same function.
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
const { color_01: neutral } = palette;

export const generateCalloutTheme = ({ shadow }: { shadow: ShadowToken }): CalloutRecord => {
  // Takes the icon colour as a palette value and the text colour as a token name, so the two have
  // to be matched by hand.
  const raised = (fill: PlainColor, backgroundColor: PlainColor, typographyColorToken: TypographyColorToken): CalloutItem => ({
    icon: { fill },
    content: { backgroundColor, shadow },
    typographyColorToken,
  });
  // The empty shadow makes an item look flat under the pointer or finger. This one object serves
  // several states, so an edit reaches each of them.
  const touched: CalloutItem = {
    icon: { fill: neutral[400] },
    content: { backgroundColor: neutral[80], shadow: {} },
    typographyColorToken: 'primary-light',
  };
  // Primary and secondary call this with neutral[50] and neutral[70] swapped between surface and
  // divider, which keeps the divider visible on both. Selected inverts to a dark surface.
  const onLight = (surface: PlainColor, borderColor: PlainColor): CalloutRecord['appearances']['primary'] => ({
    divider: { borderColor },
    default: raised(neutral[400], surface, 'primary-light'),
    disabled: raised(neutral[80], surface, 'secondary-dark'),
    hover: touched,
    pressed: touched,
    selected: raised(neutral[50], neutral[400], 'primary-dark'),
  });
  // Tertiary is written out because it starts dark: selected turns light, and hover keeps its
  // shadow until pressing flattens it.
  return {
    animation: calloutAnimation(200),
    size: {
      listItem: { padding: space('s0', 's7'), height: 48 },
      contentArea: {
        marginTop: spacing.s6,
        marginBottom: spacing.s6,
        marginLeft: spacing.s6,
        marginRight: spacing.s6,
        borderRadius: borderRadius.xxxSmall,
      },
      listItemInnerContainer: { alignItems: 'center', paddingRight: spacingNumeric.s7 },
      titleMargin: spacingNumeric.s6,
      textAppearance: 'body-75-02',
    },
    appearances: {
      primary: onLight(neutral[50], neutral[70]),
      secondary: onLight(neutral[70], neutral[50]),
      tertiary: {
        divider: { borderColor: neutral[50] },
        default: raised(neutral[50], neutral[400], 'primary-dark'),
        disabled: raised(neutral[200], neutral[400], 'secondary-light'),
        hover: raised(neutral[50], neutral[80], 'primary-light'),
        pressed: touched,
        selected: raised(neutral[400], neutral[50], 'primary-light'),
      },
    },
  };
};
