import { round } from 'es-toolkit';
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { FrequencyType } from '#enums/FrequencyType.ts';
import type { RuleStepParams } from '#routes/NestraParamList.ts';
import type { CalculateSuggestions } from '#service/replies/index.ts';
import { selectSelectedVault } from '#state/selectors.ts';
import { calculateSuggestions } from '#suggestions/calculateSuggestions.ts';
import { fetchSuggestions } from '#suggestions/fetchSuggestions.ts';
import { isValidTargetDate } from '#suggestions/isValidTargetDate.ts';

/** What to put aside each time, so that the selected vault's goal is reached in time. At first it may be given, for one frequency. */
export const useSuggestedAmount = (given: RuleStepParams) => {
  const accountSelectedId = useSelectedAccountId();
  const vault = useSelector(selectSelectedVault);
  const [answer, setAnswer] = useState<CalculateSuggestions>();
  const latest = useRef<symbol>(undefined);

  const ask = async (startDate?: string) => {
    const { balance = 0, goalInformation: { targetBalance, targetDate } = {} } = vault ?? {};
    if (!isValidTargetDate(calculateSuggestions(balance, targetBalance, targetDate)?.goalDate)) return;
    const question = Symbol('question');
    latest.current = question;
    const { suggestions } = await fetchSuggestions({ balance, targetBalance, targetDate, accountSelectedId, startDate });
    if (suggestions && latest.current === question) setAnswer(suggestions);
  };
  const amountFor = (frequency: FrequencyType): number | undefined => {
    if (!answer) return frequency === given.frequency ? given.amount : undefined;
    return round(answer[frequency === FrequencyType.MONTH ? 'needValuePerMonth' : 'needValuePerWeek'] ?? 0, 2) || undefined;
  };
  return { ask, amountFor, hasAnswer: answer !== undefined };
};
