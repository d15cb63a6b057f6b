import { searchTheme } from '@component-factory/base/theme';
import { Filter } from '@component-factory/icons/solenne';
import { tokens } from '#tokens/index.ts';

export const SearchTheme = searchTheme(tokens, Filter.Fill, 'toRight');
