import { getAccounts, getIsOicActive, getOpenBankingAccounts } from '#state/accounts/selectors.ts';
import { createListSelector } from '#state/createListSelector.ts';
import { getContextCycles } from '#state/cycles/selectors.ts';
import { perArgument } from '#state/perArgument.ts';

/** The accounts whose transactions a search in these cycles finds: those that the cycles analyse, cards and accounts at other banks too. */
export const selectSearchedAccountIds = perArgument((cycleIds: readonly string[]) =>
  createListSelector([getContextCycles, getAccounts, getOpenBankingAccounts, getIsOicActive], (cycles, own, others, isOicActive) => {
    const analysed = new Set(cycleIds.flatMap((cycleId) => cycles.data[cycleId]?.accounts ?? []).map(({ accountId }) => accountId));
    const known = [...own.normalizedAccounts.ids, ...(isOicActive ? others.normalizedAccounts.ids : [])];
    return known.filter((id) => analysed.has(id));
  }),
);
