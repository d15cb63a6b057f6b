import { compact, uniq } from 'es-toolkit';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getTransactionById } from '#state/transactions/selectors.ts';
import { getCardCategory } from '#transaction-edit/getCardCategory.ts';

/** The one category that all these transactions have, or are getting. */
export const selectSharedCategoryId = (state: DmmRootState, transactionIds: readonly string[]): string | undefined => {
  const transactionsById = getTransactionById(state);
  const [categoryId, ...others] = uniq(
    compact(transactionIds.map((id) => transactionsById[id])).map((one) => getCardCategory(one).categoryId),
  );
  return others.length > 0 ? undefined : categoryId;
};
