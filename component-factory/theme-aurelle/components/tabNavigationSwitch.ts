/*
 * Exports an empty record, so this theme sets no switch values.
 */
import type { TabNavigationSwitchRecord } from '@component-factory/base/theme';

export const TabNavigationSwitchTheme: TabNavigationSwitchRecord = {};
