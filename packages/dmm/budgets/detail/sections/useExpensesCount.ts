import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { DMMService } from '#service/DMMService.ts';

/** How many expenses a cycle has, counted anew each time the page comes to the front; absent until it is known. */
export const useExpensesCount = (cycleId: string): number | undefined => {
  const [counts, setCounts] = useState<Readonly<Record<string, number>>>({});
  useFocusEffect(
    useCallback(() => {
      const read = async () => {
        const { payload } = await DMMService.getTransactionsStatistics({
          cycleIds: [cycleId],
          statisticsGranularity: 'Day',
          categoryGroup: CategoryGroup.Expenses,
        });
        setCounts((known) => ({ ...known, [cycleId]: payload.globalStatistics?.transactionCount ?? 0 }));
      };
      // The service has told of the failure; what was counted before stays.
      void read().catch(() => setCounts((known) => ({ [cycleId]: 0, ...known })));
    }, [cycleId]),
  );
  return counts[cycleId];
};
