import { navigationListTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

export const NavigationListTheme = navigationListTheme(tokens);
