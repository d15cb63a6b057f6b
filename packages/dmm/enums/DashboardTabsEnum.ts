/** The dashboard's tabs; a code also maps back to its name. */
export const DashboardTabsEnum = { GeneralView: 0, Details: 1, 0: 'GeneralView', 1: 'Details' } as const;
export type DashboardTabsEnum = (typeof DashboardTabsEnum)['GeneralView' | 'Details'];
