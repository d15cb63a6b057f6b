import type { ContextCycle } from '../cycles/types.ts';
import type { NormalizedCollection } from '../normalize.ts';
import type { DmmAccount } from './types.ts';

/** The accounts, each after the one that manages it. */
export const getAllAccountsFromCycles = (accountIds: string[], accounts: NormalizedCollection<DmmAccount>): string[] =>
  accountIds.flatMap((id) => {
    const managementAccountId = accounts.data[id]?.managementAccountId;
    return managementAccountId && accounts.data[managementAccountId] ? [managementAccountId, id] : [id];
  });

/** The customer's accounts that the cycles analyse, with those that manage them, in the order of the collection. */
export const getSelectedAccountsIds = (
  contextCycles: NormalizedCollection<ContextCycle>,
  cyclesIds: string[],
  accounts: NormalizedCollection<DmmAccount>,
): string[] => {
  const analysed = cyclesIds.flatMap((cycleId) => contextCycles.data[cycleId]?.accounts ?? []);
  const accountIds = new Set(
    getAllAccountsFromCycles(
      analysed.map(({ accountId }) => accountId),
      accounts,
    ),
  );
  return accounts.ids.filter((id) => accountIds.has(id));
};
