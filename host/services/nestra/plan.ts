import { refuse } from './Refusal.ts';
import type { Customer, Vault } from './types.ts';

export const customVaults = ({ accounts }: Customer): Vault[] =>
  accounts.flatMap(({ vaults }) => vaults).filter(({ type }) => type === 'GenericVault');

export const checkPlan = (customer: Customer, isSecondBrand: boolean): void => {
  if (isSecondBrand && customVaults(customer).length >= customer.mostGoals)
    refuse('O seu plano não permite mais objetivos', 'Your plan allows no more goals');
};
