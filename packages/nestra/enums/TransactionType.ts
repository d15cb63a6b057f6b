/** What the customer's authentication is asked for. */
export const TransactionType = {
  EditScheduleTransfer: 'EditScheduleTransfer',
  CancelScheduleTransfer: 'CancelScheduleTransfer',
  ScheduleTransfer: 'ScheduleTransfer',
  DomesticTransfer: 'DomesticTransfer',
  SubscribeProduct: 'SubscribeProduct',
} as const;
export type TransactionType = (typeof TransactionType)[keyof typeof TransactionType];
