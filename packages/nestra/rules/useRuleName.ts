import { useTranslation } from 'react-i18next';
import { RecurringScheduleRuleType } from '#enums/RecurringScheduleRuleType.ts';
import type { RecurringScheduleTransfer } from '#records/types.ts';

/** How the customer knows a kind of rule. */
export const useRuleName = ({ ruleType }: Pick<RecurringScheduleTransfer, 'ruleType'>): string =>
  useTranslation().t(`nestra.rules.options.${ruleType === RecurringScheduleRuleType.Custom ? 'plan' : 'salary'}.title`);
