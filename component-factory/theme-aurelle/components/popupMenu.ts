/*
 * Produces a popup menu theme for the shadow the caller supplies. Idle items reuse the default
 * typography and add a neutralPrimary colour level to the description.
 */
import { popupMenuTheme, type ShadowToken } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const text = { appearance: 'body-75-02' } as const;
const description = { appearance: 'microcopy-25-01' } as const;

export const generatePopupMenuTheme = ({ shadow }: { shadow: ShadowToken }) =>
  popupMenuTheme(tokens, shadow, {
    defaults: { text, description },
    idle: { text, description: { ...description, colorsLevel: 'neutralPrimary' } },
  });
