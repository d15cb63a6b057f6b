/*
 * Passes this theme's tokens to the base input builder and exports the result.
 */
import { inputTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

export const InputTheme = inputTheme(tokens);
