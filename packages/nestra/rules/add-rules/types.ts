import type { RecurringScheduleTransfer } from '#records/types.ts';

export interface AddRulesProps {
  /** The vault's present ones. */
  rules: readonly RecurringScheduleTransfer[];
  /** The route of the page that this one lies on. */
  pageBelow?: string;
}

/** A vault has at most one of each kind. */
export const NUMBER_TOTAL_RULES = 2;
