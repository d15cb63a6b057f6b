import { tabNavigationSwitchTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

export const TabNavigationSwitchTheme = tabNavigationSwitchTheme(tokens);
