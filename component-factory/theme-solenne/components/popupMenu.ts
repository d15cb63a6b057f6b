import { popupMenuTheme, type ShadowToken } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const description = { appearance: 'microcopy-75-01' } as const;

export const generatePopupMenuTheme = ({ shadow }: { shadow: ShadowToken }) =>
  popupMenuTheme(tokens, shadow, {
    defaults: { text: { appearance: 'body-100-01' }, description },
    idle: {
      text: { appearance: 'body-100-02', colorToken: 'primary-light' },
      description: { ...description, colorsLevel: 'neutralPrimary' },
    },
  });
