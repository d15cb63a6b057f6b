import type { RawId } from '@vantor/core/answers';
import type { CategoryGroup } from '#enums/CategoryGroup.ts';
import type { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';
import type { CategoryBudget } from '#state/budgets/types.ts';
import type { CommandStageStatus } from '#state/pending-operations/types.ts';
import type { DmmTag } from '#state/tags/types.ts';
import type { TransactionPlacementId, TransactionToExclude } from '#state/transactions/types.ts';
import type { TransactionFiltersDto } from './TransactionFiltersDto.ts';

interface InContext {
  contextId?: string;
}

export interface StageRequest {
  correlationIds: CommandStageStatus[];
  includeSideEffects?: boolean;
}

export interface SearchRequest extends TransactionFiltersDto {
  isToExcludeCustomerExcludedTransactions?: boolean;
  /** Only these are looked for. */
  transactionIds?: TransactionPlacementId[];
  pagination: { minPageSize: number; continuationToken?: string };
}

export interface StatisticsRequest extends TransactionFiltersDto {
  statisticsGranularity: 'Cycle' | 'Day';
  isToExcludeCustomerExcludedTransactions?: boolean;
}

export interface InsightsRequest extends InContext {
  cycleIds: string[];
  brandId?: string;
}

export interface CreateTagsRequest extends InContext {
  tagNames: string[];
}

export interface UpdateTagsRequest extends InContext {
  tags: DmmTag[];
}

export interface DeleteTagsRequest extends InContext {
  tagIds: string[];
}

export interface SetTagsRequest extends InContext {
  previousTagIds: string[];
  currentTagIds: string[];
  transactionsWithAccounts: TransactionPlacementId[];
}

interface BulkTagsRequest extends InContext {
  transactions: (TransactionPlacementId & { currentTagIds?: string[] })[];
}
export type AddTagsRequest = BulkTagsRequest & { toAddTagIds: string[] };
export type RemoveTagsRequest = BulkTagsRequest & { toRemoveTagIds: string[] };

export interface UpdateCategoryRequest extends InContext {
  transactionsToUpdateCategory: (TransactionPlacementId & { categoryId?: string; isForAllTransactions?: boolean })[];
  toCategoryId: string;
}

export interface CategoryFields {
  name: string;
  iconId: RawId;
  categoryGroup: CategoryGroup;
}

export interface UpdateCycleRequest extends InContext {
  accountId: string;
  transactionId: string;
  categoryId?: string;
  sourceContextCycleId?: string;
  targetContextCycleId: string;
}

export interface UpdateCyclesRequest extends InContext {
  transactionsToUpdateCycle: UpdateCycleRequest[];
  toCycleId: string;
}

export interface ExcludeManyRequest extends InContext {
  transactionsToExclude: (TransactionToExclude & {
    isToExcludeFromAnalysis?: boolean;
    tagIds?: string[];
    excludedFromAnalysis?: boolean;
  })[];
  isToExcludeFromAnalysis: boolean;
}

export interface BudgetRequest {
  /** Of the whole cycle. */
  budgetAmount?: number;
  isToApplyToAllCycles: boolean;
  budgetCategory?: Pick<CategoryBudget, 'categoryId' | 'amount'>[];
}

export interface CreateContextRequest {
  data: { payday: number; selectedAccountNumbers: string[] };
}

export interface SetAccountsRequest {
  accounts: string[];
  openBankingAccountsStatus: OpenBankingAccountsStatus;
  validOpenBankingAccountsIdsReceived: string[];
  isPreviousCycle?: boolean;
}

export interface SetPaydayRequest {
  payday: number;
  isToAlterPreviousCycles: boolean;
}

export interface FeedbackRequest {
  chips: string[];
  deviceDescription: string;
  operatingSystem: string;
  equipment: string;
  comment: string;
  rating: number;
  appVersion: string;
  infrastructure: string;
  softId: string;
}
