/** The group of accounts by which the shown balance is chosen. */
export const GroupIdTypeEnum = {
  Cards: 'Cards',
  Accounts: 'Accounts',
  Others: 'Others',
} as const;
export type GroupIdTypeEnum = (typeof GroupIdTypeEnum)[keyof typeof GroupIdTypeEnum];
