import { sumBy } from 'es-toolkit';
import { type Operations, ServiceError } from '../../operation.ts';
import { allAccounts } from '../accountProperty.ts';
import { accept } from '../commands.ts';
import type { AccountsReply } from '../contracts.ts';
import { currentCycle, type Customer } from '../Customer.ts';
import { chooseForAll, chooseFrom, inForce } from '../cycles.ts';
import { banks, otherAccounts, ownAccounts } from '../data/accounts.ts';
import { timeText, today } from '../../days.ts';
import { unsettled } from '../life.ts';
import { logo } from '../pictures.ts';
import { filteredSideEffect } from '../sideEffects.ts';
import { flag, optional, readsPayload, records, starts, text, texts } from '../visit.ts';

type StoredAccount = { id: string; opening: number };

const RENEWAL = 8000;

/** A renewal takes some seconds, and new consents hold from then on. */
const consentStatus = ({ consent: { status, since } }: Customer) =>
  status === 'Loading' && Date.now() - since > RENEWAL ? 'Active' : status;

/** What was there at first and all that came and went since; of a card, what is left until it is settled. */
const balanceOf = ({ movements }: Customer, id: string, opening: number): number => {
  const unsettledCents = unsettled(id, today());
  const change =
    unsettledCents === undefined ? sumBy(movements, ({ accountId, cents }) => (accountId === id ? cents : 0)) : -unsettledCents;
  return Math.round(opening * 100 + change) / 100;
};

const toAccount =
  (customer: Customer, selectedIds: readonly string[]) =>
  <Account extends StoredAccount>({ opening, ...account }: Account) => ({
    ...account,
    isVisibleAccount: true,
    isSelectedAccount: selectedIds.includes(account.id),
    currency: 'EUR',
    balance: balanceOf(customer, account.id, opening),
  });

const underConsent = (customer: Customer) => {
  const status = consentStatus(customer);
  const expirationDateTimeUtc = timeText(today() + customer.consent.days);
  return <Account extends object>(account: Account) => ({
    ...account,
    status,
    isActiveAccount: status === 'Active',
    expirationDateTimeUtc,
  });
};

export const accountsReply = (customer: Customer): AccountsReply => {
  if (customer.stage === 'SETUP_NO_ACCOUNTS') return { accounts: [], openBankingAccounts: [], openBankingAccountsStatus: 'Success' };
  const selectedIds = customer.stage === 'DASHBOARD' ? inForce(customer.analysed, currentCycle(customer)).accountIds : [];
  return {
    accounts: ownAccounts.map(toAccount(customer, selectedIds)),
    openBankingAccounts: otherAccounts.map(toAccount(customer, selectedIds)).map(underConsent(customer)),
    openBankingAccountsStatus: 'Success',
  };
};

/** Refuses accounts that aren't the customer's. */
export const readAccountIds = (ids: string[]): string[] => {
  if (ids.length > 0 && ids.every((id) => allAccounts.some((account) => account.id === id))) return ids;
  throw new ServiceError('UNKNOWN_ACCOUNT', 'The analysis needs accounts of the customer');
};

export const accountOperations: Operations = {
  GetAccounts: readsPayload(({ customer }) => accountsReply(customer)),

  GetOpenBankingBanks: readsPayload(() => ({
    openBankingBanks: banks.map(({ aisCode, name }) => ({
      aisCode,
      name,
      logoUrl: logo(name),
      aggregationFlow: { aisCode, steps: ['consent', 'accounts'] },
    })),
  })),

  GetOpenBankingAccountStatus: readsPayload(({ customer, data }) => ({
    openBankingAccountStatuses: records(data, 'consentAccountIds').map((account) => {
      const accountId = text(account, 'accountId');
      const status = otherAccounts.some(({ id }) => id === accountId) ? consentStatus(customer) : 'Inactive';
      return { accountId, consentId: optional(account, 'consentId', text), status };
    }),
  })),

  SetAccounts: starts((visit) => {
    const { customer, data } = visit;
    const analysed = { accountIds: readAccountIds(texts(data, 'accounts')) };
    const isForAll = flag(data, 'isPreviousCycle');
    return accept(visit, () => {
      customer.analysed = isForAll ? chooseForAll(analysed) : chooseFrom(customer.analysed, currentCycle(customer), analysed);
      return { sideEffectOperations: [filteredSideEffect('GetDmm')] };
    });
  }),
};
