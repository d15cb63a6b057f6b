import { getUTCDate } from '@vantor/core/utilities';
import { MIN_AMOUNT_CALCULATE_SUGGESTIONS } from '#suggestions/calculateSuggestions.ts';
import { MIN_DAYS_CALCULATE_SUGGESTIONS } from '#suggestions/isValidTargetDate.ts';
import type { GoalToReach } from './NewGoalDateInfo.tsx';

const DAY = 86_400_000;

/** A goal that is nearly reached, or due soon, needs no plan. */
export const isWorthHint = ({ newGoalDate, newGoalAmount }: GoalToReach): boolean =>
  newGoalAmount > MIN_AMOUNT_CALCULATE_SUGGESTIONS &&
  getUTCDate(newGoalDate).getTime() - getUTCDate(new Date()).getTime() > MIN_DAYS_CALCULATE_SUGGESTIONS * DAY;
