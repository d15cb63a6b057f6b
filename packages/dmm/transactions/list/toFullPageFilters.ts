import { getUTCDate } from '@vantor/core/utilities';
import { compact, maxBy, minBy } from 'es-toolkit';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { getCurrentCycleId, getSelectedCycleId } from '#state/base/selectors.ts';
import { getContextCycles } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { TransactionFilters } from '#state/searches/types.ts';
import type { RemoteSearch } from './useSearchRequests.ts';

const timeOf = (date: string) => getUTCDate(date).getTime();

/** What the page of all transactions starts from when it is opened from a list's preview: the preview's days, at most until now. */
export const toFullPageFilters = (
  state: DmmRootState,
  { searchId, cycleIds = [], filters: { dates } = {} }: Partial<RemoteSearch>,
  initialFilters: TransactionFilters = {},
): TransactionFilters => {
  let { startDate, endDate } = dates ?? {};
  if (!startDate && !endDate) {
    const isCurrentCycle = getSelectedCycleId(state) === getCurrentCycleId(state);
    if (searchId === TransactionsSearchIds.DashboardTransactions && isCurrentCycle) return initialFilters;
    const cycles = compact(cycleIds.map((cycleId) => getContextCycles(state).data[cycleId]));
    startDate = minBy(cycles, (cycle) => timeOf(cycle.startDate))?.startDate;
    endDate = maxBy(cycles, (cycle) => timeOf(cycle.endDate))?.endDate;
  }
  const now = new Date();
  return { ...initialFilters, dates: { startDate, endDate: endDate && timeOf(endDate) > now.getTime() ? now.toISOString() : endDate } };
};
