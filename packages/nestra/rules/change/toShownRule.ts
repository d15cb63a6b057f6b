import type { RuleConfirmation } from '#confirmation/types.ts';
import { FrequencyType } from '#enums/FrequencyType.ts';
import { RecurringSchedulePeriodicityType } from '#enums/RecurringSchedulePeriodicityType.ts';
import { WeekDayType } from '#enums/WeekDayType.ts';
import type { RecurringScheduleTransfer } from '#records/types.ts';

/** Its 7th is a Sunday, and it has 31 days. */
const JANUARY = [2024, 0] as const;
const SUNDAY = 7;

/** How a confirmation shows a rule. Without a first day it gets any that falls on the same day of the month or week. */
export const toShownRule = ({
  startDate,
  periodicity,
  monthDay = 1,
  weekDay = WeekDayType.Monday,
  amount,
}: RecurringScheduleTransfer): Pick<RuleConfirmation, 'frequency' | 'date' | 'amount'> => {
  const isMonthly = periodicity === RecurringSchedulePeriodicityType.Monthly;
  const day = isMonthly ? monthDay : SUNDAY + Object.values(WeekDayType).indexOf(weekDay);
  return {
    frequency: isMonthly ? FrequencyType.MONTH : FrequencyType.WEEK,
    date: startDate ?? new Date(Date.UTC(...JANUARY, day)).toISOString(),
    amount,
  };
};
