import type { WidgetType } from '#enums/WidgetType.ts';

export interface UserWidgetsPayload {
  /** In the order of the dashboard. */
  selectedWidgetIds: WidgetType[];
  availableWidgetIds: WidgetType[];
}

export interface WidgetsState {
  /** In the order of the dashboard. */
  userWidgets: WidgetType[];
  /** What the customer can add. */
  availableWidgets: WidgetType[];
  /** The customer has changed them since they were last sent: no answer can know of it. */
  isChanged?: boolean;
  /** They were changed after the dashboard was last asked for: its answer doesn't know of it. */
  isNewer?: boolean;
}
