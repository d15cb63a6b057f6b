import type { Account } from '../types.ts';
import { type Story, vaultsOfHome, vaultsOfMain } from './stories.ts';

type Known = Pick<Account, 'id' | 'name' | 'number' | 'cents' | 'expenses' | 'validation' | 'commission'>;

export interface FirstAccount extends Known {
  stories: readonly Story[];
}

/** Current accounts that the finance manager knows too, and one more, with what they hold today and how their vaults came to be. */
export const firstAccounts: readonly FirstAccount[] = [
  {
    id: 100451,
    name: 'Conta Ordenado',
    number: '045120873310',
    cents: 187_462,
    expenses: 86_240,
    validation: 'None',
    stories: vaultsOfMain,
  },
  {
    id: 100467,
    name: 'Conta Casa',
    number: '045120873328',
    cents: 94_015,
    expenses: 41_870,
    commission: 50,
    validation: 'SessionHolder',
    stories: vaultsOfHome,
  },
  { id: 100483, name: 'Conta Conjunta', number: '045120873344', cents: 32_800, expenses: 0, validation: 'None', stories: [] },
];

/** How the bank's app names a goal that it wants opened: the one for the holidays. */
export const goalLink = { accountNumber: '045120873310', vaultId: 50_003 };
