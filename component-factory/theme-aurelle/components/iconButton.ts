/*
 * Passes this theme's tokens to the base icon button builder and exports the result.
 */
import { iconButtonTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

export const IconButtonTheme = iconButtonTheme(tokens);
