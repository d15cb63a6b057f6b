import { useTranslation } from 'react-i18next';
import { useAmountText } from '#components/useAmountText.ts';
import { RecurringSchedulePeriodicityType } from '#enums/RecurringSchedulePeriodicityType.ts';
import type { RecurringScheduleTransfer } from '#records/types.ts';

/** How much a rule moves, and how often: "50 € / month". */
export const useRuleValue = ({ rule: { amount, periodicity } }: { rule: RecurringScheduleTransfer }) => {
  const { t } = useTranslation();
  const toText = useAmountText();
  const period = t(
    `nestra.rules.recurringSchedulePeriodicity.${periodicity === RecurringSchedulePeriodicityType.Monthly ? 'month' : 'week'}`,
  );
  return { value: `${toText(amount)} / ${period}` };
};
