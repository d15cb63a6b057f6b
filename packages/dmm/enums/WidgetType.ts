/** The widgets of the dashboard. */
export const WidgetType = {
  /** A card with a message of the bank's. */
  BanWidget: 'ban|1',
  Report: '1',
  SpendingTop: '2',
  Categorization: '3',
  SchedulePayments: '4',
  Subscriptions: '5',
  Performance: '6',
  SavedInvested: '7',
  Budgets: '8',
} as const;
export type WidgetType = (typeof WidgetType)[keyof typeof WidgetType];

/** What the dashboard can show; any other widget that the service names is left out. */
export const WIDGETS_ALLOWED: readonly WidgetType[] = Object.values(WidgetType);
