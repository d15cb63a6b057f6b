import { override, roundButtonExpandedTheme, type ShadowToken } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const brand = tokens.palette.color_02[100];
const bare = {
  icon: { composedIcon: { fill: brand }, text: { color: brand } },
  title: { colorsLevel: 'feedbackInfo' },
  buttonContainer: { borderColor: 'transparent' },
} as const;

export const generateRoundButtonExpandedTheme = ({ shadow }: { shadow: ShadowToken }) =>
  override(roundButtonExpandedTheme(tokens, shadow), {
    sizes: { medium: { icon: { text: { appearance: 'microcopy-100-02' } }, title: { appearance: 'microcopy-100-02' } } },
    variants: { light: { secondary: { default: bare } }, dark: { secondary: { default: bare } } },
  });
