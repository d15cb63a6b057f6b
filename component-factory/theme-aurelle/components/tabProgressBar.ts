/*
 * Builds the tab progress bar theme from the tokens alone.
 */
import { tabProgressBarTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

export const TabProgressBarTheme = tabProgressBarTheme(tokens);
