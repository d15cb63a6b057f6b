import type { NestraAccount } from '#records/types.ts';

interface Wish {
  /** An id, if need be as text. */
  accountId?: number | string;
  accountNumber?: string;
}

const NUMBER_LENGTH = 16;
const toFullNumber = (accountNumber: string) => accountNumber.padStart(NUMBER_LENGTH, '0');

/** The account with which the flow starts: the one that the host wishes, else one with vaults, else the first. */
export const chooseAccount = (accounts: readonly NestraAccount[], { accountId, accountNumber }: Wish): NestraAccount | undefined =>
  accounts.find(({ id }) => id === Number(accountId)) ??
  (accountNumber ? accounts.find((account) => toFullNumber(account.accountNumber) === toFullNumber(accountNumber)) : undefined) ??
  accounts.find(({ hasNestra }) => hasNestra) ??
  accounts[0];
