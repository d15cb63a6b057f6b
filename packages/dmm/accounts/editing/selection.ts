import type { DmmAccount } from '#state/accounts/types.ts';

type AccountsById = Readonly<Record<string, DmmAccount>>;

/** A card brings its account. */
export const withAccount = (selectedIds: string[], accountId: string, accounts: AccountsById): string[] => {
  if (selectedIds.includes(accountId)) return selectedIds;
  const parent = accounts[accountId]?.parent;
  return [...selectedIds, accountId, ...(parent && !selectedIds.includes(parent) ? [parent] : [])];
};

/** An account takes its cards with it. */
export const withoutAccount = (selectedIds: string[], accountId: string, accounts: AccountsById): string[] =>
  selectedIds.filter((id) => id !== accountId && accounts[id]?.parent !== accountId);
