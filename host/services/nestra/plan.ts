import { refuse } from './Refusal.ts';
import type { Customer, Vault } from './types.ts';

/** How many goals a customer of the second brand can have, in all accounts. */
export const MOST_CUSTOM_VAULTS = 6;

export const customVaults = ({ accounts }: Customer): Vault[] =>
  accounts.flatMap(({ vaults }) => vaults).filter(({ type }) => type === 'GenericVault');

export const checkPlan = (customer: Customer, isSecondBrand: boolean): void => {
  if (isSecondBrand && customVaults(customer).length >= MOST_CUSTOM_VAULTS)
    refuse('O seu plano não permite mais objetivos', 'Your plan allows no more goals');
};
