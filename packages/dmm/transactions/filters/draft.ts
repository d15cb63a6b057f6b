import type { TransactionFilters } from '#state/searches/types.ts';
import { areArraysEqualIgnoringOrder } from '#filters/areFiltersEqual.ts';

/** What the page edits. */
export type FiltersDraft = Required<Pick<TransactionFilters, 'amount' | 'dates' | 'categoryIds' | 'tagIds'>> &
  Pick<TransactionFilters, 'categoryGroup' | 'cycleIds'> & {
    /** Absent until the customer chooses: a filter on accounts that can't be shown stays in force till then. */
    accountIds?: string[];
  };

export const toDraft = ({
  amount = {},
  dates = {},
  categoryIds = [],
  tagIds = [],
  categoryGroup,
  cycleIds,
}: TransactionFilters = {}): FiltersDraft => ({
  amount,
  dates,
  categoryIds,
  tagIds,
  categoryGroup,
  cycleIds,
});

/** How many kinds of filters are set; the accounts count once they differ from those at first. */
export const countActiveFilters = (draft: FiltersDraft, initialAccountIds: string[]): number => {
  const { accountIds = [], amount, dates, categoryIds, tagIds, categoryGroup } = draft;
  return [
    accountIds.length > 0 && !areArraysEqualIgnoringOrder(accountIds, initialAccountIds),
    amount.min !== undefined || amount.max !== undefined,
    dates.startDate || dates.endDate,
    categoryIds.length > 0,
    tagIds.length > 0,
    categoryGroup,
  ].filter(Boolean).length;
};

export const isAboveMaximum = ({ min, max }: FiltersDraft['amount']): boolean => min !== undefined && max !== undefined && min > max;

/** No transaction could be found below such a maximum. */
export const isMaximumTooLow = (amount: FiltersDraft['amount']): boolean => amount.max === 0 || isAboveMaximum(amount);
