import { ServiceError } from '../operation.ts';
import { inSecondBrand } from './data/inSecondBrand.ts';
import { emergencyFund, moneyBox } from './data/stories.ts';
import { addEvent, setTarget } from './money.ts';
import type { Account, Customer, Vault } from './types.ts';

export const findAccount = ({ accounts }: Customer, accountId: number): Account => {
  const account = accounts.find(({ id }) => id === accountId);
  if (!account) throw new ServiceError('UNKNOWN_ACCOUNT', 'The customer has no such account');
  return account;
};

export const findVault = (accounts: readonly Account[], vaultId: number): Vault => {
  const vault = accounts.flatMap(({ vaults }) => vaults).find(({ id }) => id === vaultId);
  if (!vault) throw new ServiceError('UNKNOWN_VAULT', 'There is no such vault');
  return vault;
};

type NewVault = Pick<Vault, 'type' | 'name' | 'categoryId'>;
const CREATED = { MoneyBox: 'MoneyBoxCreated', GenericVault: 'VaultCreated', EmergencyFund: undefined, None: undefined } as const;

export const createVault = (customer: Customer, account: Account, vault: NewVault, at?: number): Vault => {
  delete customer.process; // it counts on the vaults of before
  customer.lastVaultId += 1;
  const name = customer.isSecondBrand && vault.type === 'EmergencyFund' ? inSecondBrand(vault.name) : vault.name;
  const created: Vault = { ...vault, name, id: customer.lastVaultId, cents: 0, rules: [], events: [], activities: new Set() };
  account.vaults.push(created);
  const event = CREATED[vault.type];
  if (event) addEvent(created, event, at);
  return created;
};

/** An emergency fund has no target until the customer tells their expenses. */
export const configureFund = (vault: Vault, expenses: number, multiplier: number, at?: number): void => {
  addEvent(vault, vault.multiplier ? 'EmergencyFundEdited' : 'EmergencyFundConfigurated', at);
  vault.expenses = expenses;
  vault.multiplier = multiplier;
  setTarget(vault, expenses * multiplier, at);
};

/** Opens the account's vaults, with those that everybody has. */
export const subscribe = (customer: Customer, account: Account): void => {
  account.isSubscribed = true;
  for (const vault of [moneyBox, emergencyFund]) createVault(customer, account, vault);
};
