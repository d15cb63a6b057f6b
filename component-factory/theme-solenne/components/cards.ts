/*
 * Produces the card theme: one size record shared by every call, plus light and dark colour
 * variants that carry the shadow passed in. The sizes are put together from small fragments and
 * hold no colours. Both variants start from the same colour helper and then add sections of their
 * own.
 */
import type { CardsRecord, PlainColor, ShadowToken, TextLook } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const { palette, spacing, borderRadius } = tokens;
const { color_01: neutral, color_02: brand, color_09: ink, color_10: surface } = palette;

const row = { mode: 'inbox' } as const;
/**
 * Extends row with side margins and a small radius, so the elements that use it stand in from the
 * card's edges. Elements given row alone get neither.
 */
const inset = { ...row, marginLeft: spacing.s4, marginRight: spacing.s4, borderRadius: borderRadius.nano };
const semiStrongLabel = { label: { alternativeStyleProperties: { fontWeight: 'semiStrong' } } } as const;

/**
 * Built once and returned by reference from generateCardsTheme, so code that changes the size of
 * one returned theme changes it for all of them. Fragments are spread first, so a field written
 * after them wins over the fragment's.
 */
const size: CardsRecord['size'] = {
  card: { margin: spacing.s6, borderRadius: borderRadius.micro, flexDirection: 'column' },
  header: {
    ...row,
    divider: { inside: true },
    paddingTop: spacing.s6,
    paddingBottom: spacing.s4,
    title: { appearance: 'body-100-03' },
  },
  accountListItem: { ...inset, profile: { image: { size: 'large' } }, title: { appearance: 'headline-75-01' } },
  navigationListItem: {
    ...inset,
    title: { appearance: 'body-100-02' },
    startContent: { composedElement: { size: 'large', mode: 'inner' } },
  },
  transactionListElement: { ...row, divider: { inside: true } },
  categoryListItem: row,
  recipient: { ...inset, profile: { image: { size: 'large' } }, middleContent: semiStrongLabel },
  payService: inset,
  paymentCard: { ...inset, startContent: { composedElement: { size: 'medium', mode: 'full' } }, middleContent: semiStrongLabel },
  label: {
    ...row,
    paddingTop: spacing.s4,
    paddingBottom: 0,
    title: { appearance: 'microcopy-75-03', alternativeStyleProperties: { textTransform: 'uppercase' } },
  },
  footer: { ...row, title: { appearance: 'microcopy-75-01' } },
  description: { default: { appearance: 'microcopy-100-01' }, active: { appearance: 'microcopy-100-02' } },
};

export const generateCardsTheme = ({ shadow }: { shadow: ShadowToken }): CardsRecord => {
  // The shadow is spread after backgroundColor, so a shadow with its own backgroundColor would
  // replace the one passed in. The title look goes to both header and footer, which keeps their
  // text in step. The payService and accountListItem colours ignore the arguments and are
  // therefore the same in light and dark.
  const colors = (backgroundColor: PlainColor, title: TextLook, headerIcon: PlainColor) => ({
    card: { backgroundColor, ...shadow },
    header: { composedElement: { svgProps: { fill: headerIcon } }, title },
    payService: {
      backgroundColor: surface[50],
      startContent: {
        composedElement: {
          container: { styles: { backgroundColor: palette.color_04[70] } },
          icon: { svgProps: { fill: brand[50] } },
        },
      },
    },
    footer: { title },
    accountListItem: { backgroundColor: surface[50] },
  });
  const primary: TextLook = { colorsLevel: 'primary' };
  const white: TextLook = { colorsLevel: 'backDarkPrimary' };
  // Spreading the helper's result is shallow: a key repeated after it, such as header, would
  // replace that whole section and not merge into it. The keys added here (label, gallery and, for
  // light, navigationListItem) are not among the helper's, so nothing is lost.
  return {
    size,
    variants: {
      light: {
        ...colors(neutral[50], { colorsLevel: 'secondary' }, neutral[100]),
        label: { title: { alternativeStyleProperties: { color: ink[400] } } },
        gallery: {
          backgroundColor: 'color_01.50',
          texts: { title: primary, description: primary },
          option: { text: { colorsLevel: 'linkDefault' } },
        },
        navigationListItem: {
          backgroundColor: surface[50],
          startContent: {
            composedElement: { container: { styles: { borderColor: ink[400] } }, icon: { svgProps: { fill: ink[400] } } },
          },
        },
      },
      dark: {
        ...colors(brand[100], white, neutral[500]),
        label: { title: white },
        gallery: {
          backgroundColor: 'color_01.500',
          texts: { title: white, description: { ...white, alternativeStyleProperties: {} } },
          option: { text: white },
        },
      },
    },
  };
};
