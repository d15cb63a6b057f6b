import { sumBy } from 'es-toolkit';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getCurrentCycleId, selectSelectedCycleId } from '#state/base/selectors.ts';
import { getUncategorizedTransactionsByCycle } from '#state/transactions/selectors.ts';

/** How many transactions are still without a category, by cycle. */
export const useUncategorizedTransactionsCount = () => {
  const currentCycleId = useSelector(getCurrentCycleId);
  const selectedCycleId = useSelector(selectSelectedCycleId);
  const { uncategorizedTransactionsByCycleData: counts, requestState } = useSelector(getUncategorizedTransactionsByCycle);

  return useMemo(() => {
    const uncategorizedTransactionsOfCycle = (id: string) => counts.find(({ cycleId }) => cycleId === id)?.count ?? 0;
    const closedCycles = counts.filter(({ cycleId }) => cycleId !== currentCycleId);
    const isOfPreviousCycles = selectedCycleId === currentCycleId && uncategorizedTransactionsOfCycle(selectedCycleId) === 0;
    const spokenOf = counts.filter(({ cycleId, count }) => count > 0 && (isOfPreviousCycles || cycleId === selectedCycleId));
    return {
      requestState,
      uncategorizedTransactionsOfCycle,
      cyclesWithUncategorizedTransactions: closedCycles.map(({ cycleId }) => cycleId),
      uncategorizedTransactionsOnClosedCycles: sumBy(closedCycles, ({ count }) => count),
      totalNumberOfUncategorizedTransactions: sumBy(counts, ({ count }) => count),
      /** What the dashboard speaks of: once the current cycle is done, those before it. */
      uncategorizedTransactionsTotal: {
        number: sumBy(spokenOf, ({ count }) => count),
        /** Where they are. */
        cycleIds: spokenOf.map(({ cycleId }) => cycleId),
        uncategorizedTransactionsFromPreviousCycles: isOfPreviousCycles,
      },
    };
  }, [counts, requestState, currentCycleId, selectedCycleId]);
};
