import { inputSelectTheme } from '@component-factory/base/theme';
import { ChevronDown } from '@component-factory/icons/solenne';

const check = ChevronDown.Factory({ size: 'xSmall', version: 'fill' });

export const InputSelectTheme = inputSelectTheme({ check, select: ChevronDown.Fill }, 'color_01.50');
