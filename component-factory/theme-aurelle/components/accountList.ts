/*
 * Builds the account list theme in two stages. Sizes depend only on tokens, so they are computed
 * once at load; colours wait for the caller's shadow and are built anew on each call for a light
 * and a dark variant.
 */
import {
  accountListColors,
  accountListMeasures,
  type AccountListRecord,
  type ShadowToken,
  type TextLook,
} from '@component-factory/base/theme';
import { Show } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

const { palette, spacing, borderRadius } = tokens;
/**
 * Shared by three light texts, so a change here recolours the info, label and account number
 * together.
 */
const greyBlue: TextLook = { alternativeStyleProperties: { color: palette.color_09[300] } };

/**
 * Each generated theme refers to this same object, so mutating it through one theme would change
 * the others.
 */
const measures = accountListMeasures(tokens, {
  padding: spacing.s6,
  marginBottom: spacing.s4,
  borderRadius: borderRadius.xxxSmall,
  iconSize: 'small',
  imageSize: 'small',
  balance: {
    containerProps: { justifyContent: 'flex-start', alignItems: 'center', height: 24 },
    amount: { appearance: 'subtitle-100-04', alternativeStyleProperties: { fontWeight: 'semiStrong' } },
    currency: {
      appearance: 'microcopy-100-02',
      alternativeStyleProperties: { textTransform: 'uppercase', marginLeft: spacing.s2, marginTop: spacing.s2 },
    },
    textHiddenBalance: { appearance: 'body-100-01', numberOfLines: 1 },
    iconTextHiddenBalanceSlipt: true,
    iconHiddenBalance: {
      containerProps: { marginLeft: spacing.s4, marginRight: spacing.s4, alignItems: 'center' },
      source: Show.Fill,
      size: 'small',
    },
  },
  title: { appearance: 'body-100-03' },
  accountNumber: { appearance: 'microcopy-100-02', alternativeStyleProperties: { marginBottom: spacing.s2 } },
  endContent: { marginRight: spacing.s2 },
});

/**
 * The one shadow goes to both variants. Light overrides three texts, while dark overrides just the
 * account number, giving it an explicit colour besides its level; its other texts are left to the
 * shared colour builder.
 */
export const generateAccountListTheme = ({ shadow }: { shadow: ShadowToken }): AccountListRecord => ({
  item: {
    size: { default: measures },
    light: accountListColors(tokens, {
      backgroundColor: palette.color_01[50],
      iconFill: palette.color_01[400],
      colorsLevel: 'primary',
      texts: { info: greyBlue, label: greyBlue, accountNumber: greyBlue },
      shadow,
    }),
    dark: accountListColors(tokens, {
      backgroundColor: palette.color_01[400],
      iconFill: palette.color_01[50],
      colorsLevel: 'backDarkPrimary',
      texts: { accountNumber: { colorsLevel: 'backDarkPrimary', alternativeStyleProperties: { color: palette.color_01[90] } } },
      shadow,
    }),
  },
});
