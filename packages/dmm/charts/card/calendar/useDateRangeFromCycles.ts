import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { selectCyclesPeriod } from '#components/period-drawer/selectCyclesPeriod.ts';
import { getRefreshingDMM } from '#state/base/selectors.ts';

/** Days begin at midnight: none lies within this moment. */
const betweenDays = () => {
  const now = new Date();
  return { rangeStartDate: now, rangeEndDate: now };
};

/** The days that a period can be chosen from; none of them while the cycles are read anew. */
export const useDateRangeFromCycles = () => {
  const cyclesPeriod = useSelector(selectCyclesPeriod);
  const isRefreshing = useSelector(getRefreshingDMM);
  return useMemo(() => (cyclesPeriod && !isRefreshing ? cyclesPeriod : betweenDays()), [cyclesPeriod, isRefreshing]);
};
