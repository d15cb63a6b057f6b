import type { StyleRecord } from '#styles/types.ts';
import type { BrandTokens } from '../builders.ts';
import type { PlainColor } from '../tokens.ts';
import type { TextLook } from './looks.ts';

type TabLook = { box: StyleRecord; text: TextLook };
/** The tabs always draw with the default box; the selected one is the pill that slides beneath them. */
type SwitchVariant = { item: Record<'default' | 'selected', TabLook> };

export type TabNavigationSwitchRecord = Record<'light' | 'dark', SwitchVariant> & {
  animation: { duration: number };
  size: { container: StyleRecord; item: TabLook };
};

export const tabNavigationSwitchTheme = ({ palette: { color_01: neutral }, spacing }: BrandTokens): TabNavigationSwitchRecord => {
  const variant = (pill: PlainColor, text: TextLook, selectedText: TextLook): SwitchVariant => ({
    item: {
      default: { box: { backgroundColor: 'transparent' }, text: { appearance: 'microcopy-100-06', styles: { flexShrink: 0 }, ...text } },
      selected: { box: { backgroundColor: pill }, text: { appearance: 'microcopy-100-08', styles: { flexShrink: 0 }, ...selectedText } },
    },
  });
  return {
    animation: { duration: 250 },
    size: {
      container: { width: '100%', overflow: 'hidden' },
      item: {
        box: { padding: `0px ${spacing.s7}`, borderRadius: '18px', justifyContent: 'center', alignItems: 'center', height: 36 },
        text: { appearance: 'body-100-01' },
      },
    },
    light: variant(neutral[400], { alternativeStyleProperties: { color: neutral[200] } }, { colorsLevel: 'backDarkPrimary' }),
    dark: variant(neutral[50], { colorsLevel: 'neutralSecondary' }, { colorsLevel: 'primary' }),
  };
};
