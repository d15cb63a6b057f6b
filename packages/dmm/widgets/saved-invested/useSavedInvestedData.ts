import { useMonthShort } from '@vantor/core/screen-kit';
import { range, sumBy } from 'es-toolkit';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { INVESTMENT_AND_SAVINGS_ID } from '#constants/categoryIds.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { getRefreshingDMM, selectSelectedCycleId } from '#state/base/selectors.ts';
import { getBudgetAggregates } from '#state/budgets/selectors.ts';
import { getContextCycles, getCyclesAggregate } from '#state/cycles/selectors.ts';
import type { CycleAggregate } from '#state/cycles/types.ts';
import { toSize } from '#utilities/toSize.ts';
import { HISTORY_TOTAL_MONTHS } from './constants.ts';
import { useFilterCategoryIds } from './useFilterCategoryIds.ts';
import { normalizeMonth } from './utilities.ts';

export interface SavedInvestedEntry {
  /** Of its own for a month before the first cycle. */
  cycleId: string;
  amount: number;
  /** The month's short name. */
  label: string;
  /** 1 to 12. */
  month: number;
  /** Empty for a month before the first cycle. */
  startDate: string;
}

const SAVINGS = [INVESTMENT_AND_SAVINGS_ID];

/** The months before the first one that is known, so that a year is shown. */
const monthsBefore = (entries: SavedInvestedEntry[], toLabel: (month: number) => string): SavedInvestedEntry[] => {
  const first = entries[0]?.month ?? 1;
  return range(entries.length - HISTORY_TOTAL_MONTHS, 0).map((distance) => {
    const month = normalizeMonth(first + distance);
    return { cycleId: `${distance}`, amount: 0, label: toLabel(month), month, startDate: '' };
  });
};

const sumSavings = ({ categories = [] }: Partial<CycleAggregate> = {}, categoryIds: readonly string[]) =>
  sumBy(categories, ({ id, spentAmount = 0 }) => (categoryIds.includes(id) ? spentAmount : 0));

/** What the customer saved and invested in each cycle, the oldest first. */
export const useSavedInvestedData = () => {
  const selectedCycleId = useSelector(selectSelectedCycleId);
  const aggregates = useSelector(getCyclesAggregate);
  const contextCycles = useSelector(getContextCycles);
  const isRefreshing = useSelector(getRefreshingDMM);
  const { filterCategoryIds } = useFilterCategoryIds(SAVINGS, CategoryGroup.InvestmentsAndSavings);
  const { toMonthShortFromMonth } = useMonthShort();

  const data = useMemo((): SavedInvestedEntry[] => {
    const entries = aggregates.ids.toReversed().flatMap((cycleId) => {
      const cycle = contextCycles.data[cycleId];
      if (!cycle) return [];
      const { cycleMonth: month, startDate } = cycle;
      const amount = sumSavings(aggregates.data[cycleId], filterCategoryIds);
      return { cycleId, amount, label: toMonthShortFromMonth(month), month, startDate };
    });
    return entries.length < HISTORY_TOTAL_MONTHS ? [...monthsBefore(entries, toMonthShortFromMonth), ...entries] : entries;
  }, [aggregates, contextCycles, filterCategoryIds, toMonthShortFromMonth]);

  const maxAmount = useMemo(() => Math.max(0, ...data.map(({ amount }) => toSize(amount))), [data]);
  // Who saves from another account than those on the dashboard is no beginner.
  const ofAllAccounts = useSelector(getBudgetAggregates);
  const isBeginner =
    ofAllAccounts.ids.length > 0 && ofAllAccounts.ids.every((cycleId) => sumSavings(ofAllAccounts.data[cycleId], filterCategoryIds) === 0);
  return { selectedCycleId, data, maxAmount, isBeginner, isLoading: isRefreshing || !aggregates.data[selectedCycleId] };
};
