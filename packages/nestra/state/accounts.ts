import type { NestraAccount } from '#records/types.ts';

export const accountsWithNestra = (accounts: readonly NestraAccount[]) => accounts.filter(({ hasNestra }) => hasNestra);
export const accountsWithoutNestra = (accounts: readonly NestraAccount[]) => accounts.filter(({ hasNestra }) => !hasNestra);
export const getAccountById = (accounts: readonly NestraAccount[], accountId?: number) => accounts.find(({ id }) => id === accountId);
