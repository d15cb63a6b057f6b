/** The assistant's main flows. */
export const MainFlowsEnum = {
  Transfers: 'Transfers',
  Payments: 'Payments',
  Withdrawls: 'Withdrawls',
  Balance: 'Balance',
  Movements: 'Movements',
  Branches: 'Branches',
  Heritage: 'Heritage',
  DirectDebit: 'DirectDebit',
  CardManagement: 'CardManagement',
  Notifications: 'Notifications',
  MoneyTransfer: 'MoneyTransfer',
} as const;
export type MainFlowsEnum = (typeof MainFlowsEnum)[keyof typeof MainFlowsEnum];
