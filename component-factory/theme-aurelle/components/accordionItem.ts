/*
 * Builds the accordion item theme from two neutral shades of the palette.
 */
import { accordionItemTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const { color_01: neutral } = tokens.palette;

export const AccordionItemTheme = accordionItemTheme({ white: neutral[50], gray: neutral[70] });
