/*
 * Chooses the button's look by brand, and makes it from the current theme. Both looks are memoized
 * by the theme object, so the same theme gives the same look and the `useMemo` in
 * `CoreRoundButtonExpanded` holds between renders.
 */
import type { DesignSystemTheme } from '@component-factory/base';
import { override, roundButtonExpandedTheme } from '@component-factory/base/theme';
import { memoize } from 'es-toolkit';
import { createMultiAppThemeHook } from '#screen-kit/brand/index.ts';

const sharedLook = ({ colorPalette: palette, spacing, shadows }: DesignSystemTheme) =>
  roundButtonExpandedTheme({ palette, spacing }, shadows.tokens.shadow_01);

/**
 * Starts from the shared look, so a change there reaches this brand too, except in what is
 * replaced here.
 */
const secondBrandLook = (theme: DesignSystemTheme) =>
  override(sharedLook(theme), {
    sizes: {
      medium: {
        margins: { titleHorizontalMargin: 's3', iconHorizontalMargin: 's2' },
        icon: { composedIcon: { size: 'xxSmall' } },
        title: { appearance: 'body-100-02' },
        buttonContainer: { paddingLeft: 4, paddingRight: 4 },
      },
    },
    variants: { light: { primary: { default: { buttonContainer: { backgroundColor: 'black' } } } } },
  });

/** The look of the screens' own button, which isn't that of the design system's. */
export const useRoundButtonExpandedTheme = createMultiAppThemeHook({ tvq: memoize(sharedLook), qx: memoize(secondBrandLook) });
