import { findCustomer } from '../dmm/Customer.ts';
import { timeText } from '../days.ts';
import { accountsReply } from '../dmm/operations/accounts.ts';
import type { AssetTypeModel, BankingAssetDetail, Movement, MovementToReport } from './contracts.ts';
import { pictureOf } from './data/pictureCodes.ts';

/** Something of the customer's that has an amount. */
export interface Asset {
  id: string;
  name: string;
  number: string;
  type: AssetTypeModel;
  amount: number;
  /** Euros when absent. */
  currency?: string;
  isMain?: boolean;
  /** Of cards: by this the host finds the picture. */
  fiid?: string;
}

const others: readonly Asset[] = [
  { id: '100475', name: 'Conta Férias', number: '045120873336', type: 'Account', amount: -86.4 },
  { id: '100483', name: 'Conta em Dólares', number: '045120873344', type: 'Account', amount: 2310.75, currency: 'USD' },
  { id: '400118', name: 'Depósito Futuro', number: '045120873351', type: 'Saving', amount: 5000 },
  { id: '500207', name: 'Crédito Habitação', number: '045120873369', type: 'Loan', amount: -118_450.32 },
  { id: '600310', name: 'PPR Equilíbrio', number: '045120873377', type: 'Investment', amount: 8640.25 },
];

const TYPES: Readonly<Record<string, AssetTypeModel>> = { DDA: 'Account', CreditCard: 'CreditCard', PrePaidCard: 'PrepaidCard' };

/** Accounts and cards, with what the finance manager says is on them. */
const accountsAndCardsOf = (alias: string): Asset[] => {
  const { accounts = [] } = accountsReply(findCustomer(alias));
  return accounts.map(({ id, name, number = '', dmmAccountType, balance = 0, isMain, fiid }) => ({
    id,
    name,
    number,
    type: TYPES[dmmAccountType] ?? 'Account',
    amount: balance,
    isMain,
    fiid,
  }));
};

export const cardsOf = (alias: string): Asset[] => accountsAndCardsOf(alias).filter(({ type }) => type !== 'Account');
export const assetsOf = (alias: string): Asset[] => [...accountsAndCardsOf(alias), ...others];
export const accountsOf = (alias: string): Asset[] => assetsOf(alias).filter(({ type }) => type === 'Account');
export const findAsset = (alias: string, id: unknown): Asset | undefined => assetsOf(alias).find((asset) => asset.id === String(id));

export const CREDIT_LIMIT = 1500;
/** What can be spent beyond what is there. */
const CREDIT: Readonly<Partial<Record<AssetTypeModel, number>>> = { Account: 500, CreditCard: CREDIT_LIMIT };

const toEuros = (amount: number) => Math.round(amount * 100) / 100;

export const authorized = ({ type, amount }: Asset): number => toEuros(amount + (CREDIT[type] ?? 0));

/** The lines on an asset, by their names in the module's texts. */
export const detailsOf = (asset: Asset): BankingAssetDetail[] => {
  const { type, amount } = asset;
  const details: Readonly<Partial<Record<AssetTypeModel, Readonly<Record<string, number>>>>> = {
    Account: { accountingBalance: amount, authorizedBalance: authorized(asset) },
    CreditCard: { usedLimit: -amount, availableBalance: authorized(asset), creditLimit: CREDIT_LIMIT },
    PrepaidCard: { availableBalance: amount },
    Saving: { capitalWithLiquidFees: 5090, liquidFees: 125 },
    Loan: { installment: 612.47, capitalInDebt: -amount },
  };
  return Object.entries(details[type] ?? {}).map(([name, value]) => ({ type: name, amount: value }));
};

const latestOn = (alias: string, accountId: string, count: number) =>
  findCustomer(alias)
    .movements.filter((movement) => movement.accountId === accountId)
    .slice(-count)
    .reverse();

const SHOWN = 5;

/** The latest first, each with what was there after it. */
export const movementsOf = (alias: string, { id, amount }: Asset): Movement[] => {
  let after = Math.round(amount * 100);
  return latestOn(alias, id, SHOWN).map((movement, index) => {
    const { cents, day, minute, description, categoryId } = movement;
    const date = timeText(day, minute);
    const balance = after / 100;
    after -= cents;
    return {
      description,
      date,
      credit: cents > 0,
      amountDecimal: Math.abs(cents) / 100,
      afterTransactionBalanceDecimal: balance,
      category: pictureOf(categoryId),
      movementKey: movement.id,
      transactionDate: date,
      systemDate: date,
      transactionCode: 'MOV',
      numDoc: movement.id,
      movNumber: index + 1,
      pageNumber: 1,
    };
  });
};

/** What the customer has paid for and might not know. */
export const paymentsOf = (alias: string, accountId: string): MovementToReport[] =>
  latestOn(alias, accountId, 30)
    .filter(({ cents }) => cents < 0)
    .slice(0, SHOWN)
    .map(({ id, cents, day, minute, description, categoryId }) => ({
      description,
      amount: -cents / 100,
      transactionDate: timeText(day, minute),
      category: pictureOf(categoryId),
      selectedTransactionId: id,
    }));
