/*
 * Builds the text checkbox theme from the tokens alone.
 */
import { textCheckboxTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

export const TextCheckboxTheme = textCheckboxTheme(tokens);
