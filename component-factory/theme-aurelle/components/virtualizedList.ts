/*
 * Builds the virtualized list record once from the tokens, so both looks share one object.
 */
import { virtualizedListTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

export const VirtualizedListTheme = virtualizedListTheme(tokens);
