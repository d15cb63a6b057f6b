import { refuse } from './Refusal.ts';
import type { Challenge, Customer } from './types.ts';

interface Proof {
  authenticationType?: string;
  token?: string;
  multiChannelPositions?: string[];
  biometricGuid?: string;
}

const LENGTHS: Readonly<Record<string, number>> = { Sms: 7, MultiChannelPositions: 3 };

/**
 * Checks how the customer has authenticated, and for what: a code serves for the one operation that it was sent for, and if that moves money,
 * for its amount and what was begun by then. Any code of the right length will do, but for one that has only zeros.
 */
export const checkAuthentication = (
  customer: Customer,
  { authenticationType = '', token, multiChannelPositions = [], biometricGuid }: Proof,
  { transaction, cents }: Pick<Challenge, 'transaction' | 'cents'>,
): void => {
  if (authenticationType.startsWith('Bio') && biometricGuid) return;
  const length = LENGTHS[authenticationType];
  if (!length) return refuse('A operação precisa da sua confirmação', 'The operation needs your confirmation', 'AuthenticationCodeInvalid');
  const { challenge, process } = customer;
  const isAsked = challenge?.credentialType === authenticationType && challenge.transaction === transaction;
  if (!isAsked || (cents !== undefined && (challenge.cents !== cents || challenge.process !== process)))
    refuse('O código expirou. Peça um novo', 'The code has expired. Ask for a new one', 'AuthenticationCodeExpired');
  const code = authenticationType === 'Sms' ? (token ?? '') : multiChannelPositions.join('');
  if (code.length !== length || /^0+$/.test(code)) refuse('O código não está correto', 'The code isn’t right', 'AuthenticationCodeInvalid');
  delete customer.challenge;
};
