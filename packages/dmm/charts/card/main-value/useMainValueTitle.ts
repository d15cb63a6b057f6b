import { isSameDate } from '@vantor/core/utilities';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { getCycleYear } from '#cycles/list/getCycleYear.ts';
import { getCurrentCycleId } from '#state/base/selectors.ts';
import { getContextCycles, selectSelectedCycleContext } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { ChartPoint, GraphDateSelection } from '../../types.ts';
import { useVisualizationMode } from '../../useVisualizationMode.ts';
import { isUpcomingOnly } from './useSelectedBar.ts';
import { useTimeText } from './useTimeText.ts';

const TITLES = 'DMM.shared.graph.mainValue.titles';
const MONTHS: Partial<Record<VisualizationMode, number>> = { [VisualizationMode.MONTHS6]: 6, [VisualizationMode.MONTHS12]: 12 };

const isToday = (date: string) => isSameDate(date, new Date());

interface TitleSource {
  categoryId?: string;
  isIncome: boolean;
  dateSelection?: GraphDateSelection;
  bar?: ChartPoint;
}

/** Says what the amount is, and of when: of the selected bar, else of all that the chart stands for. */
export const useMainValueTitle = ({ categoryId, isIncome, dateSelection, bar }: TitleSource): string => {
  const { t } = useTranslation();
  const { toCycle, toDay, toInterval, toMonth, toMonths } = useTimeText();
  const mode = useVisualizationMode(categoryId);
  const currentCycle = useSelector((state: DmmRootState) => getContextCycles(state).data[getCurrentCycleId(state)]);
  const shownCycle = useSelector(selectSelectedCycleContext);
  const moved = t(`${TITLES}.${isIncome ? 'received' : 'spent'}`);

  const toPeriod = () => {
    if (dateSelection) return toInterval(dateSelection.startDate, dateSelection.endDate);
    const monthCount = MONTHS[mode];
    if (!monthCount) return shownCycle ? toCycle(shownCycle) : '';
    return currentCycle ? toMonths(monthCount, { month: currentCycle.cycleMonth, year: getCycleYear(currentCycle) }) : '';
  };

  if (bar?.month) return `${moved} ${toMonth(bar.month)}`;
  if (!bar?.date) return `${moved} ${toPeriod()}`;

  const isExpected = isUpcomingOnly(bar);
  const endDate = bar.extraData?.endDate;
  if (endDate) return `${isExpected ? t(`${TITLES}.upcoming`) : moved} ${toInterval(bar.date, endDate)}`;
  if (isToday(bar.date)) return isExpected ? t(`${TITLES}.todayUpcoming`) : `${moved} ${t(`${TITLES}.today`)}`;
  return isExpected ? toDay(bar.date, 'upcomingSelected') : `${moved} ${toDay(bar.date)}`;
};
