import { describeFailure } from '@vantor/core/effects';
import { NestraService } from '#service/NestraService.ts';
import type { CalculateSuggestions } from '#service/replies/index.ts';
import { calculateSuggestions } from './calculateSuggestions.ts';

interface SuggestionRequest {
  balance: number;
  targetBalance?: number;
  targetDate?: Date | string | null;
  accountSelectedId: number;
  /** Of the first transfer, as an ISO text. */
  startDate?: string;
}

interface Suggestion {
  /** What to put aside. */
  suggestions?: CalculateSuggestions;
  /** The months that a goal without a date gets. */
  period?: number;
}

/** How much to put aside for a goal, by week and by month; empty when there is nothing to suggest. */
export const fetchSuggestions = async ({
  balance,
  targetBalance,
  targetDate,
  accountSelectedId: accountId,
  startDate,
}: SuggestionRequest): Promise<Suggestion> => {
  const goal = calculateSuggestions(balance, targetBalance, targetDate);
  if (!goal) return {};
  try {
    const request = { accountId, targetDate: goal.goalDate.toISOString(), targetAmount: goal.diffAmount, startDate };
    return { suggestions: await NestraService.calculateSuggestionsOperation(request), period: goal.period };
  } catch (error) {
    console.log('Error fetching suggestions', describeFailure(error));
    return {};
  }
};
