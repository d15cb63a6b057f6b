import type { UpdateCycleRequest, UpdateCyclesRequest } from '#service/requests.ts';
import { DMMService } from '#service/DMMService.ts';
import type { GlobalToastInfo } from '#state/toasts/types.ts';
import { getTransactionCategoryId } from '#state/transactions/getTransactionCategoryId.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';

interface Move extends Pick<UpdateCyclesRequest, 'contextId' | 'toCycleId' | 'searchedTransactions'> {
  transactions: readonly DmmTransaction[];
  /** Of transactions that have none. */
  fromCycleId?: string;
}

/** Asks the service to move transactions to another cycle, or all that a search finds. Resolves with the id of the command that does it. */
export const moveTransactions = async ({ transactions, fromCycleId = '', searchedTransactions, contextId, toCycleId }: Move) => {
  const updates = transactions.map((transaction): UpdateCycleRequest => ({
    contextId,
    accountId: transaction.accountId,
    transactionId: transaction.id,
    categoryId: getTransactionCategoryId(transaction),
    sourceContextCycleId: transaction.cycleId || fromCycleId,
    targetContextCycleId: toCycleId,
  }));
  const [first, ...others] = updates;
  const { metadata } =
    first && others.length === 0
      ? await DMMService.updateTransactionCycle(first)
      : await DMMService.updateTransactionsCycle({
          contextId,
          toCycleId,
          searchedTransactions,
          transactionsToUpdateCycle: searchedTransactions ? undefined : updates,
        });
  if (!metadata.success) throw new Error('The service refused the change');
  return metadata.correlationId;
};

const TOASTS = 'DMM.transactions.changeCycle.toasts';

/** Tells the customer how the command has ended, on whatever page is open then. */
export const createMoveToast = (correlationId: string, totalUnits: number): GlobalToastInfo => ({
  correlationId,
  totalUnits,
  successLabelSingular: `${TOASTS}.successSingular`,
  successLabelPlural: `${TOASTS}.successPlural`,
  errorLabelSingular: `${TOASTS}.errorSingular`,
  errorLabelPlural: `${TOASTS}.errorPlural`,
  partialSuccessLabelSingular: `${TOASTS}.partialSuccessSingular`,
  partialSuccessLabelPlural: `${TOASTS}.partialSuccessPlural`,
});
