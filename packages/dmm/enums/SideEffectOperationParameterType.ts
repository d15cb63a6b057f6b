/** The names of the parameters of a side-effect operation. */
export const SideEffectOperationParameterType = {
  Cis: 'cis',
  ZvlMetadata: 'zvlMetadata',
  ContextId: 'contextId',
  CycleId: 'cycleId',
  CategoryId: 'categoryId',
  CycleIds: 'cycleIds',
  Pagination: 'pagination',
  AccountList: 'accountList',
  IsToIncludeSideEffects: 'isToIncludeSideEffects',
  AccountId: 'accountId',
  TransactionIds: 'transactionIds',
  TransactionPlacementIds: 'transactionPlacementIds',
  CycleTransactionPlacementIds: 'cycleTransactionPlacementIds',
  FilterAccountIds: 'filterAccountIds',
  Name: 'name',
  Budget: 'budget',
  NumberOfCyclesRequested: 'numberOfCyclesRequested',
  LastCycleReturned: 'lastCycleReturned',
} as const;
export type SideEffectOperationParameterType = (typeof SideEffectOperationParameterType)[keyof typeof SideEffectOperationParameterType];
