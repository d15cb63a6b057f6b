import { useCurrencyFormatter } from '@component-factory/base';
import { useTranslation } from 'react-i18next';
import { RecurringSchedulePeriodicityType } from '#enums/RecurringSchedulePeriodicityType.ts';
import type { RecurringScheduleTransfer } from '#records/types.ts';

/** How much a rule moves, and how often: "50 € / month". */
export const useRuleValue = ({ rule: { amount, periodicity } }: { rule: RecurringScheduleTransfer }) => {
  const { t } = useTranslation();
  const format = useCurrencyFormatter();
  const period = t(
    `nestra.rules.recurringSchedulePeriodicity.${periodicity === RecurringSchedulePeriodicityType.Monthly ? 'month' : 'week'}`,
  );
  return { value: `${format(amount, Number.isInteger(amount))} ${t('nestra.currency')} / ${period}` };
};
