import { useSelector } from 'react-redux';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { getContextCycles } from '#state/cycles/selectors.ts';
import type { TransactionFilters } from '#state/searches/types.ts';
import { useSelectedCycle } from './useSelectedCycle.ts';

/** Opens the transactions that count in the selected cycle, whatever their days; absent for a cycle that isn't known. */
export const useOpenTransactions = () => {
  const { navigate } = useDmmNavigation();
  const { cycleId } = useSelectedCycle();
  const isKnown = useSelector(getContextCycles).ids.includes(cycleId);
  if (!isKnown) return undefined;
  return (filters: TransactionFilters) => navigate(DMMPaths.DMM_TRANSACTIONS_LIST, { filters: { ...filters, cycleIds: [cycleId] } });
};
