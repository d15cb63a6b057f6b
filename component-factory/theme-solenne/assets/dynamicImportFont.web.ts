/*
 * Registers the font files in a browser, under the names that the fonts table gives them.
 */
import { loadFonts } from '@component-factory/base/fonts';
import { fonts } from './fonts.ts';

export const dynamicImportFont = (): void => loadFonts(fonts);
