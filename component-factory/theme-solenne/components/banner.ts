/*
 * Applies the shared banner builder to this brand's tokens, adding no settings.
 */
import { bannerTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

export const generateBannerTheme = bannerTheme(tokens);
