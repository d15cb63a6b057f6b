import { intersection } from 'es-toolkit';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { areArraysEqualIgnoringOrder } from '#filters/areFiltersEqual.ts';
import { getCurrentCycleId } from '#state/base/selectors.ts';
import { getAllCycleIds } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { TransactionFilters } from '#state/searches/types.ts';
import { selectSearchedAccountIds } from './accounts/selectSearchedAccountIds.ts';
import { countActiveFilters, type FiltersDraft, toDraft } from './draft.ts';

/** The accounts of the searched cycles; those of all cycles when it is the current one that is searched. */
const useOfferedAccountIds = (cycleIds?: string[]): string[] => {
  const allCycleIds = useSelector(getAllCycleIds);
  const currentCycleId = useSelector(getCurrentCycleId);
  const isOfCurrentCycle = cycleIds?.length === 1 && cycleIds[0] === currentCycleId;
  const searchedCycleIds = !cycleIds || isOfCurrentCycle ? allCycleIds : cycleIds;
  return useSelector((state: DmmRootState) => selectSearchedAccountIds(state, searchedCycleIds));
};

/** A copy of a search's filters, to edit. */
export const useFiltersDraft = ({ filters, cycleIds }: { filters?: TransactionFilters; cycleIds?: string[] }) => {
  const [draft, setDraft] = useState(() => toDraft(filters));
  const offeredAccountIds = useOfferedAccountIds(cycleIds);
  const initialAccountIds = filters?.accountIds?.length ? intersection(offeredAccountIds, filters.accountIds) : offeredAccountIds;

  const toAccountFilter = ({ accountIds }: FiltersDraft) => {
    if (!accountIds) return filters?.accountIds ?? [];
    return areArraysEqualIgnoringOrder(accountIds, offeredAccountIds) ? [] : accountIds;
  };
  return {
    draft,
    edit: (change: Partial<FiltersDraft>) => setDraft((current) => ({ ...current, ...change })),
    clear: () => setDraft({ ...toDraft(), accountIds: offeredAccountIds }),
    offeredAccountIds,
    selectedAccountIds: draft.accountIds ?? initialAccountIds,
    activeCount: countActiveFilters(draft, initialAccountIds),
    /** Without a text: the list keeps the one that it searches for. */
    toFilters: (): TransactionFilters => ({ ...draft, accountIds: toAccountFilter(draft) }),
  };
};
