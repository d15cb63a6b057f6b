/*
 * Generates card themes in a light and a dark variant. Sizes are fixed at load and shared by each
 * generated theme, while colours are made per call because they include the caller's shadow. A
 * colour helper supplies what the variants have in common, and each variant then adds or replaces
 * sections.
 */
import type { CardsRecord, PlainColor, ShadowToken, TextLook } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const { palette, spacing, borderRadius } = tokens;
const { color_01: neutral, color_09: greyBlue } = palette;

/**
 * The base of each list row inside a card. Rows spread it first, so label and footer can replace
 * the divider object with false.
 */
const row = { mode: 'inbox', divider: { inside: false } } as const;
/**
 * Sets weight alone, shared by the recipient and payment card labels.
 */
const semiStrongLabel = { label: { alternativeStyleProperties: { fontWeight: 'semiStrong' } } } as const;

/**
 * Three entries use the row object itself, not a copy, so changing it in place would affect them
 * together.
 */
const size: CardsRecord['size'] = {
  card: { margin: spacing.s6, borderRadius: borderRadius.xxxSmall, flexDirection: 'column' },
  header: {
    ...row,
    paddingTop: spacing.s4,
    paddingBottom: spacing.s4,
    composedElement: { size: 'small', mode: 'full' },
    title: { appearance: 'body-100-04' },
  },
  accountListItem: { ...row, profile: { image: { size: 'xSmall' } }, title: { appearance: 'microcopy-100-01' } },
  transactionListElement: row,
  categoryListItem: row,
  recipient: { ...row, profile: { image: { size: 'xSmall' } }, middleContent: semiStrongLabel },
  payService: row,
  paymentCard: { ...row, startContent: { composedElement: { size: 'medium', mode: 'full' } }, middleContent: semiStrongLabel },
  label: {
    ...row,
    divider: false,
    paddingTop: spacing.s4,
    paddingBottom: 0,
    title: { appearance: 'microcopy-50-01', alternativeStyleProperties: { textTransform: 'uppercase' } },
  },
  footer: { ...row, divider: false, title: { appearance: 'microcopy-100-02' } },
};

export const generateCardsTheme = ({ shadow }: { shadow: ShadowToken }): CardsRecord => {
  // The shadow is merged into the card's own styles instead of being nested under a key. The
  // payService colours ignore the parameters, so they are the same in light and dark.
  const colors = (backgroundColor: PlainColor, text: TextLook, headerIcon: PlainColor) => ({
    card: { backgroundColor, ...shadow },
    header: { composedElement: { svgProps: { fill: headerIcon } }, title: text },
    payService: {
      startContent: {
        composedElement: { container: { styles: { backgroundColor: neutral[80] } }, icon: { svgProps: { fill: greyBlue[300] } } },
      },
    },
    label: { title: text },
    footer: { title: text },
  });
  const primary: TextLook = { colorsLevel: 'primary' };
  const white: TextLook = { colorsLevel: 'backDarkPrimary' };
  // The light label follows the spread and replaces the helper's label whole: it keeps the
  // grey-blue colour but not the primary level. The gallery background is a token name, unlike the
  // resolved value passed for the card, so a new card background has to be changed in both places.
  return {
    size,
    variants: {
      light: {
        ...colors(neutral[50], primary, greyBlue[300]),
        label: { title: { alternativeStyleProperties: { color: greyBlue[300] } } },
        gallery: { backgroundColor: 'color_01.50', texts: { title: primary, description: primary }, option: { text: primary } },
      },
      dark: {
        ...colors(neutral[400], white, neutral[50]),
        gallery: {
          backgroundColor: 'color_01.400',
          texts: { title: white, description: { ...white, alternativeStyleProperties: {} } },
          option: { text: white },
        },
      },
    },
  };
};
