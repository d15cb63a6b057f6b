import { daysBetween } from '@component-factory/base/dates';
import { MIN_AMOUNT_CALCULATE_SUGGESTIONS } from '#suggestions/calculateSuggestions.ts';
import { MIN_DAYS_CALCULATE_SUGGESTIONS } from '#suggestions/isValidTargetDate.ts';
import type { GoalToReach } from './NewGoalDateInfo.tsx';

/** A goal that is nearly reached, or due soon, needs no plan. */
export const isWorthHint = ({ newGoalDate, newGoalAmount }: GoalToReach): boolean =>
  newGoalAmount > MIN_AMOUNT_CALCULATE_SUGGESTIONS && daysBetween(new Date(), newGoalDate) > MIN_DAYS_CALCULATE_SUGGESTIONS;
