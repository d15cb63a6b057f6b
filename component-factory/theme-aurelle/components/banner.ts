/*
 * Returns a new empty record per call, setting no banner values.
 */
import type { BannerRecord } from '@component-factory/base/theme';

export const generateBannerTheme = (): BannerRecord => ({});
