/*
 * Gives the base select theme a ready-made extra small check, the selector arrow and one colour
 * token.
 */
import { inputSelectTheme } from '@component-factory/base/theme';
import { Check, NavDown } from '@component-factory/icons/aurelle';

const check = Check.Factory({ size: 'xSmall', version: 'outline' });

export const InputSelectTheme = inputSelectTheme({ check, select: NavDown.Outline }, 'color_01.70');
