import { round } from 'es-toolkit';
import { useSelector } from 'react-redux';
import { BUDGETS_MAX_INPUT_VALUE } from '#constants/limits.ts';
import { selectAverageSpending } from '#state/budgets/selectors.ts';

/** What the customer spent in a cycle, on average of twelve; absent where it can't serve as a budget. */
export const useAverageBudget = (): number | undefined => {
  const average = round(useSelector(selectAverageSpending), 2);
  return average > 0 && average < BUDGETS_MAX_INPUT_VALUE ? average : undefined;
};
