import { getNextWorkDayDate, isDateBeforeToday } from '@vantor/core/utilities';
import { round } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { FrequencyType } from '#enums/FrequencyType.ts';
import type { NestraParamList } from '#routes/NestraParamList.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { selectBankHolidaysDates } from '#state/selectors.ts';

const { NESTRA_RULES_SCHEDULE_PLAN_FREQUENCY } = NestraPaths;

/** What the service suggests for a goal, the months that it reckons with, and the goal's date. */
export type Suggestion = NonNullable<NestraParamList[typeof NestraPaths.NESTRA_RULES_ADD_RULES]>;

/** What to put aside each time, in whole cents; 0 for nothing, as for a goal that has no time left. */
export const toSuggestedAmounts = ({ needValue, monthPeriod, targetDate }: Suggestion): { perWeek: number; perMonth: number } => {
  const hasTime = monthPeriod || (targetDate && !isDateBeforeToday(targetDate));
  const toCents = (amount = 0) => (hasTime ? round(amount, 2) : 0);
  return { perWeek: toCents(needValue?.needValuePerWeek), perMonth: toCents(needValue?.needValuePerMonth) };
};

/** The scheduled plan that reaches a goal in time, and the way to set it up. */
export const useSuggestedRule = (suggestion: Suggestion) => {
  const { t } = useTranslation();
  const { navigate } = useNestraNavigation();
  const bankHolidays = useSelector(selectBankHolidaysDates);
  const { perWeek, perMonth } = toSuggestedAmounts(suggestion);
  const amount = perWeek || perMonth;
  const open = () => {
    const frequency = perWeek ? FrequencyType.WEEK : FrequencyType.MONTH;
    const date = getNextWorkDayDate(new Date(), bankHolidays).toISOString();
    navigate(NESTRA_RULES_SCHEDULE_PLAN_FREQUENCY, { amount, frequency, date });
  };
  return { amount, period: t(`nestra.rules.bannerActivateRule.${perWeek ? 'week' : 'month'}`), open };
};
