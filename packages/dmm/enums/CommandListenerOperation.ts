/** The commands that the server carries out later. */
export const CommandListenerOperation = {
  CreateContext: 'CreateContext',
  UpdatePaymentDay: 'UpdatePaymentDay',
  UpdateAccounts: 'UpdateAccounts',
  UpdateTransactionCategory: 'UpdateTransactionCategory',
  UpdateTransactionCycle: 'UpdateTransactionCycle',
  ExcludeTransactionFromAnalysis: 'ExcludeTransactionFromAnalysis',
  TerminateDmm: 'TerminateDmm',
} as const;
export type CommandListenerOperation = (typeof CommandListenerOperation)[keyof typeof CommandListenerOperation];
