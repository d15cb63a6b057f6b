import { getUTCDate } from '@vantor/core/utilities';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { getCurrentCycleId, getSelectedCycleId } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { TransactionFilters } from '#state/searches/types.ts';
import type { RemoteSearch } from './useSearchRequests.ts';

/** What the page of all transactions starts from when it is opened from a list's preview: the preview's days, at most until now, else its cycles. */
export const toFullPageFilters = (
  state: DmmRootState,
  { searchId, cycleIds, filters: { dates } = {} }: Partial<RemoteSearch>,
  initialFilters: TransactionFilters = {},
): TransactionFilters => {
  const { startDate, endDate } = dates ?? {};
  if (startDate || endDate) {
    const now = new Date();
    const isToCome = endDate && getUTCDate(endDate) > now;
    return { ...initialFilters, dates: { startDate, endDate: isToCome ? now.toISOString() : endDate } };
  }
  const isCurrentCycle = getSelectedCycleId(state) === getCurrentCycleId(state);
  return searchId === TransactionsSearchIds.DashboardTransactions && isCurrentCycle ? initialFilters : { ...initialFilters, cycleIds };
};
