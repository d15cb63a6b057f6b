import { refuse } from './Refusal.ts';
import type { Customer } from './types.ts';

interface Proof {
  authenticationType?: string;
  token?: string;
  multiChannelPositions?: string[];
}

const LENGTHS: Readonly<Record<string, number>> = { Sms: 7, MultiChannelPositions: 3 };

/** Checks how the customer has authenticated. Any code of the right length will do, but for one that has only zeros. */
export const checkAuthentication = (customer: Customer, { authenticationType = '', token, multiChannelPositions = [] }: Proof): void => {
  if (authenticationType.startsWith('Bio')) return;
  const length = LENGTHS[authenticationType];
  if (!length) return refuse('A operação precisa da sua confirmação', 'The operation needs your confirmation', 'AuthenticationCodeInvalid');
  if (customer.challenge !== authenticationType)
    refuse('O código expirou. Peça um novo', 'The code has expired. Ask for a new one', 'AuthenticationCodeExpired');
  const code = authenticationType === 'Sms' ? (token ?? '') : multiChannelPositions.join('');
  if (code.length !== length || /^0+$/.test(code)) refuse('O código não está correto', 'The code isn’t right', 'AuthenticationCodeInvalid');
  delete customer.challenge;
};
