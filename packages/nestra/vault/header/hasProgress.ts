import type { GoalInformation } from '#records/types.ts';

/** Only a goal with an amount to reach has a bar. */
export const hasProgress = (goal?: GoalInformation): boolean => Boolean(goal?.targetBalance) && goal?.goalCompletedPercentage !== undefined;
