/*
 * Passes this theme's tokens to the base category list builder and exports what it returns.
 */
import { categoryListTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

export const generateCategoryListTheme = categoryListTheme(tokens);
