import { convertTransactionFiltersToDto } from '#service/TransactionFiltersDto.ts';
import { DMMService } from '#service/DMMService.ts';
import type { SearchTransactionsEntry } from '#state/searches/types.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';

type LoadedSearch = Pick<SearchTransactionsEntry, 'cycleIds' | 'filters' | 'continuationToken'>;

const PAGE_SIZE = 200;

/** The results of a search that its list hasn't loaded. */
export const readFurtherResults = async ({ cycleIds, filters, continuationToken }: LoadedSearch): Promise<DmmTransaction[]> => {
  if (!continuationToken) return [];
  const { payload } = await DMMService.searchTransactions({
    ...convertTransactionFiltersToDto(cycleIds, filters),
    pagination: { minPageSize: PAGE_SIZE, continuationToken },
  });
  const others = await readFurtherResults({ cycleIds, filters, continuationToken: payload.pagination?.continuationToken });
  return [...payload.transactions, ...others];
};
