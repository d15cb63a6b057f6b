export { DMMService, type RequestMetaData } from './DMMService.ts';
export { type BusinessOperationKey, dmmOperationKeys } from './dmmOperationKeys.ts';
export { dmmOperations } from './dmmOperations.ts';
export type {
  BanWidgetInfo,
  ChangeReply,
  CommandReply,
  ConsentStatus,
  PersonalizedCategoryIcon,
  TransactionInsight,
} from './replies/index.ts';
export type * from './requests.ts';
export { convertTransactionFiltersToDto, type TransactionFiltersDto } from './TransactionFiltersDto.ts';
