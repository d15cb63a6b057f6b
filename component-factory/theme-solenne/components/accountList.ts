/*
 * Describes an account list item in two parts: measures, which hold sizes, margins and text
 * styles, and colours, given once for light and once for dark. The measures have no colours in
 * them, so a change there affects both. Shared helpers complete each part from the tokens.
 */
import { accountListColors, accountListMeasures, type AccountListRecord } from '@component-factory/base/theme';
import { EyeView } from '@component-factory/icons/solenne';
import { tokens } from '#tokens/index.ts';

const { palette, spacing, borderRadius } = tokens;

/**
 * The light colours also set title, account number and hidden balance apart from the rest, whereas
 * the dark ones pass a single text level, backDarkPrimary, and leave the details to
 * accountListColors. The eye icon and the end content use the same left margin, s6, so they should
 * be changed together if their spacing is to stay equal.
 */
export const AccountListTheme: AccountListRecord = {
  item: {
    size: {
      default: accountListMeasures(tokens, {
        borderRadius: borderRadius.nano,
        iconSize: 'xSmall',
        imageSize: 'large',
        balance: {
          containerProps: { justifyContent: 'flex-start', alignItems: 'center' },
          amount: { appearance: 'headline-75-01' },
          currency: {
            appearance: 'body-100-01',
            alternativeStyleProperties: { textTransform: 'uppercase', marginLeft: spacing.s2, marginTop: spacing.s2 },
          },
          textHiddenBalance: {
            appearance: 'microcopy-100-02',
            numberOfLines: 1,
            alternativeStyleProperties: { marginLeft: spacing.s2 },
          },
          iconTextHiddenBalanceSlipt: false,
          iconHiddenBalance: {
            containerProps: { marginLeft: spacing.s6, alignItems: 'center' },
            source: EyeView.Fill,
            size: 'xSmall',
          },
        },
        title: { appearance: 'body-100-02' },
        accountNumber: { appearance: 'microcopy-100-01' },
        endContent: { marginLeft: spacing.s6 },
      }),
    },
    light: accountListColors(tokens, {
      backgroundColor: palette.color_10[50],
      iconFill: palette.color_09[400],
      colorsLevel: 'primary',
      texts: { title: { colorsLevel: 'secondary' }, accountNumber: { colorToken: 'secondary-light' } },
      hiddenBalance: { iconFill: palette.color_02[100], colorsLevel: 'linkDefault' },
    }),
    dark: accountListColors(tokens, {
      backgroundColor: palette.color_09[500],
      iconFill: palette.color_01[50],
      colorsLevel: 'backDarkPrimary',
    }),
  },
};
