export type TabNavigationSwitchRecord = Readonly<Record<string, unknown>>;
