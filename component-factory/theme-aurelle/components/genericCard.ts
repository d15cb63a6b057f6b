/*
 * Passes this theme's tokens to the base generic card builder and exports the result.
 */
import { genericCardTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

export const GenericCardTheme = genericCardTheme(tokens);
