import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { DMMService } from '#service/DMMService.ts';
import { toCycleDay } from './toCycleDay.ts';

interface Cycle {
  cycleId: string;
  /** ISO texts. */
  startDate: string;
  endDate: string;
}

const NONE: readonly Date[] = [];

/** The days of a cycle on which there were transactions of the given categories, read anew each time the page comes to the front. */
export const useDaysWithIncome = ({ cycleId, startDate, endDate }: Cycle, categoryIds: string[]): readonly Date[] => {
  const [days, setDays] = useState(NONE);
  useFocusEffect(
    useCallback(() => {
      let isAwaited = true;
      const read = async () => {
        const { payload } = await DMMService.getTransactionsStatistics({
          cycleIds: [cycleId],
          categoryIds,
          statisticsGranularity: 'Day',
          isToExcludeCustomerExcludedTransactions: true,
        });
        if (!isAwaited) return;
        const { dayStatistics = [] } = payload.cycleStatistics?.find((entry) => entry.cycleId === cycleId) ?? {};
        const busy = dayStatistics.filter(({ statistics }) => statistics.transactionCount > 0);
        setDays(busy.map(({ day }) => toCycleDay(day, startDate, endDate)));
      };
      void read().catch(() => undefined); // the service has told of it; the marks stay as they are
      return () => {
        isAwaited = false;
      };
    }, [cycleId, startDate, endDate, categoryIds]),
  );
  return days;
};
