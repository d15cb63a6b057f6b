import type { RuleTerms } from '#confirmation/types.ts';
import { FrequencyType } from '#enums/FrequencyType.ts';
import { RecurringSchedulePeriodicityType } from '#enums/RecurringSchedulePeriodicityType.ts';
import { RecurringScheduleRuleType } from '#enums/RecurringScheduleRuleType.ts';
import type { RuleChoice } from '#routes/NestraParamList.ts';

/** A part of the salary moves once a month. */
export const toRuleTerms = (
  { amount, frequency, date }: RuleChoice,
  sides: Pick<RuleTerms, 'accountId' | 'vaultId' | 'newVaultInformation'>,
): RuleTerms => ({
  ...sides,
  amount,
  periodicityType: RecurringSchedulePeriodicityType[frequency === FrequencyType.WEEK ? 'Weekly' : 'Monthly'],
  ruleType: RecurringScheduleRuleType[frequency === FrequencyType.SALARY ? 'Salary' : 'Custom'],
  firstTransferDate: date,
});
