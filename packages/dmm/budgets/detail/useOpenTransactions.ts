import { useSelector } from 'react-redux';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { getContextCycles } from '#state/cycles/selectors.ts';
import type { TransactionFilters } from '#state/searches/types.ts';
import { useSelectedCycle } from './useSelectedCycle.ts';

/** Opens the selected cycle's transactions; absent for a cycle that isn't known. */
export const useOpenTransactions = () => {
  const { navigate } = useDmmNavigation();
  const { cycleId } = useSelectedCycle();
  const cycle = useSelector(getContextCycles).data[cycleId];
  if (!cycle) return undefined;
  const dates = { startDate: cycle.startDate, endDate: cycle.endDate };
  return (filters: TransactionFilters) => navigate(DMMPaths.DMM_TRANSACTIONS_LIST, { filters: { ...filters, dates } });
};
