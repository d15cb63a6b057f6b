import { useMonthLong } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { getContextCycles } from '#state/cycles/selectors.ts';
import type { ContextCycle } from '#state/cycles/types.ts';
import { getCycleYear } from './list/getCycleYear.ts';

/** Names cycles by their month, with the year where a later cycle has the same month. */
export const useCycleName = () => {
  const { t } = useTranslation();
  const { toMonthLong } = useMonthLong();
  const cycles = Object.values(useSelector(getContextCycles).data);
  return (cycle: Pick<ContextCycle, 'cycleMonth' | 'startDate'>, isWithinSentence = false): string => {
    const month = toMonthLong(cycle.cycleMonth, isWithinSentence);
    const isTaken = cycles.some(
      ({ cycleMonth, startDate }) => cycleMonth === cycle.cycleMonth && Date.parse(startDate) > Date.parse(cycle.startDate),
    );
    if (!isTaken) return month;
    const year = getCycleYear(cycle);
    return isWithinSentence ? t('DMM.monthOfYear', { month, year }) : `${month} ${year}`;
  };
};
