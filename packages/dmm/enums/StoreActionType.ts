/** The data that a change on the server can touch. */
export const StoreActionType = {
  Dmm: 'Dmm',
  UpsertTransactions: 'UpsertTransactions',
  ContextCycles: 'ContextCycles',
  Accounts: 'Accounts',
  Widgets: 'Widgets',
  CategorizationLevelDefinitions: 'CategorizationLevelDefinitions',
  CategoryDefinitions: 'CategoryDefinitions',
  CyclesAggregate: 'CyclesAggregate',
  PaymentDay: 'PaymentDay',
  PaymentDayCyclesForecast: 'PaymentDayCyclesForecast',
  UncategorizedTransactionsByCycle: 'UncategorizedTransactionsByCycle',
  UpcomingPayments: 'UpcomingPayments',
  UserCategorizationLevel: 'UserCategorizationLevel',
  FrequentlyAskedQuestions: 'FrequentlyAskedQuestions',
  Subscriptions: 'Subscriptions',
  CommandStageStatus: 'CommandStageStatus',
  UpdateTransactions: 'UpdateTransactions',
  OpenBankingBanks: 'OpenBankingBanks',
  OpenBankingAccountStatus: 'OpenBankingAccountStatus',
} as const;
export type StoreActionType = (typeof StoreActionType)[keyof typeof StoreActionType];
