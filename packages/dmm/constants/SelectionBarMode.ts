/** What the bar for selecting several transactions offers. */
export const SelectionBarMode = {
  /** Hidden. */
  INACTIVE: 'inactive',
  ACTIVE_CANCEL: 'cancel',
  ACTIVE_SELECT_ALL: 'select-all',
  ACTIVE_MIX: 'mix',
} as const;
export type SelectionBarMode = (typeof SelectionBarMode)[keyof typeof SelectionBarMode];
