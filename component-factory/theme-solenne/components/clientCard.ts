/*
 * Builds the client card theme from the tokens alone, with no settings added.
 */
import { clientCardTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

export const ClientCardTheme = clientCardTheme(tokens);
