import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import type { Vault } from '#records/types.ts';
import { fetchSuggestions } from '#suggestions/fetchSuggestions.ts';

type Suggestion = Awaited<ReturnType<typeof fetchSuggestions>>;

/** How much to put aside for a vault's goal, as the goal stands whenever the customer sees it. */
export const useFetchSuggestions = ({ balance, goalInformation }: Vault): Suggestion => {
  const { targetBalance, targetDate } = goalInformation ?? {};
  const accountSelectedId = useSelectedAccountId();
  const isFocused = useIsFocused();
  const [suggestion, setSuggestion] = useState<Suggestion>({});
  useEffect(() => {
    if (!isFocused) return undefined;
    let isNewest = true;
    void fetchSuggestions({ balance, targetBalance, targetDate, accountSelectedId }).then((answer) => {
      if (isNewest) setSuggestion(answer);
    });
    return () => {
      isNewest = false;
    };
  }, [isFocused, balance, targetBalance, targetDate, accountSelectedId]);
  return suggestion;
};
