export { TabNavigationSwitch, type TabNavigationSwitchProps } from './TabNavigationSwitch.tsx';
export type { TabNavigationSwitchTab } from './TabNavigationSwitchItem.tsx';
