/*
 * Builds the expandable list theme from the tokens and two aurelle icons.
 */
import { expandableListTheme } from '@component-factory/base/theme';
import { NavDown, NavUp } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

export const ExpandableListTheme = expandableListTheme(tokens, { NavDown, NavUp });
