import { formatAccountNumber } from '@vantor/core/utilities';
import type { MoneySlot } from '#records/types.ts';

/** The name that the bank gives to accounts without one of their own. */
const NAMELESS = 'CONTA A ORDEM';

/** How a transfer names one of its sides: an account without a name of its own by its number. */
export const toSideText = ({ isAccount, name }: MoneySlot, accountNumber?: string): string =>
  isAccount && name === NAMELESS ? (formatAccountNumber(accountNumber) ?? '') : name;
