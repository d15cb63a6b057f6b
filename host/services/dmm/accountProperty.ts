import type { OperationProperty } from './contracts.ts';
import { otherAccounts, ownAccounts } from './data/accounts.ts';
import type { Language } from '../words.ts';

export const allAccounts = [...ownAccounts, ...otherAccounts];

const LABEL = { pt: 'Conta', en: 'Account' } as const;

/** The line that tells which account a transaction or payment is on. */
export const accountProperty = (accountId: string, language: Language): OperationProperty => {
  const { number = '', name = '' } = allAccounts.find(({ id }) => id === accountId) ?? {};
  return { type: 'AccountDetail', label: LABEL[language], value: { accountId, accountNumber: number, accountName: name } };
};
