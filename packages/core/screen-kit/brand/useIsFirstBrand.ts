/*
 * Tells the brand helpers which of two variants to use.
 */
import { ThemeName, useThemeName } from '@component-factory/base';

export const useIsFirstBrand = (): boolean => useThemeName() === ThemeName.Aurelle;
