import type { ReactElement } from 'react';

/** A row of `AddedWidgets`. */
export interface AddedWidgetEntry {
  id: string;
  widgetDetail: { name: string; icon?: ReactElement };
  /** Without it the row can't be removed. */
  handleRemoveButtonPress?: () => void;
}

/** Takes all rows in their new order, or the one that is to move up into another list. */
export type UpdateWidgetsOrder = (widgets: AddedWidgetEntry[], isMovedUp?: boolean) => void;
