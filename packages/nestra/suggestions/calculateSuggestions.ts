import { getUTCDate } from '@vantor/core/utilities';
import { round } from 'es-toolkit';

/** What is missing for a suggestion to be made, in euros. */
export const MIN_AMOUNT_CALCULATE_SUGGESTIONS = 5;
/** Goals without a date that miss more than this get a year… */
export const MIN_AMOUNT_MONTH_PERIOD = 60;
/** …and those that miss more than this get two. */
export const MAX_AMOUNT_MONTH_PERIOD = 1200;

const MONTHS = 12;

interface SuggestionGoal {
  goalDate: Date;
  /** What is missing. */
  diffAmount: number;
  /** The months that a goal without a date gets; 0 for none. */
  period: number;
}

const getPeriod = (amount: number) => {
  if (amount > MAX_AMOUNT_MONTH_PERIOD) return 2 * MONTHS;
  return amount > MIN_AMOUNT_MONTH_PERIOD ? MONTHS : 0;
};

/** How far a goal is away, and until when it is to be reached; nothing when there is nothing to suggest. */
export const calculateSuggestions = (
  balance: number,
  targetBalance?: number,
  targetDate?: Date | string | null,
): SuggestionGoal | undefined => {
  const diffAmount = round((targetBalance ?? 0) - balance, 2);
  if (!targetBalance || !(diffAmount >= MIN_AMOUNT_CALCULATE_SUGGESTIONS)) return undefined;
  if (targetDate) return { goalDate: getUTCDate(targetDate), diffAmount, period: 0 };
  const period = getPeriod(diffAmount);
  const goalDate = getUTCDate(new Date());
  goalDate.setUTCMonth(goalDate.getUTCMonth() + period);
  return { goalDate, diffAmount, period };
};
