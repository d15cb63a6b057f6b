/** What a transfer context is opened for. */
export const TransferOperation = {
  None: 'None',
  Withdrawal: 'Withdrawal',
  Deposit: 'Deposit',
  ScheduleRecurringDeposit: 'ScheduleRecurringDeposit',
  EmergencyFundFirstDeposit: 'EmergencyFundFirstDeposit',
  DepositAndCreateGoal: 'DepositAndCreateGoal',
} as const;
export type TransferOperation = (typeof TransferOperation)[keyof typeof TransferOperation];
