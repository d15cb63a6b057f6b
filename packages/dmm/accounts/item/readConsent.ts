import { daysBetween } from '@component-factory/base/dates';
import { DmmOpenBankingAccountStatus } from '#enums/DmmOpenBankingAccountStatus.ts';
import type { DmmOpenBankingAccount } from '#state/accounts/types.ts';

/** How many days before its end a consent can be renewed. */
const EXPIRING = 7;
const WEEKDAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] as const;

/** Its name in the texts. */
const nameEnd = (end: Date, days: number): 'today' | 'tomorrow' | (typeof WEEKDAYS)[number] => {
  if (days < 2) return days < 1 ? 'today' : 'tomorrow';
  return WEEKDAYS[end.getDay()] ?? 'today';
};

type Consent = Pick<DmmOpenBankingAccount, 'status' | 'expirationDateTimeUtc'>;

/** How it stands with the customer's consent to read an account at another bank. */
export const readConsent = ({ status, expirationDateTimeUtc }: Consent) => {
  const now = new Date();
  const end = new Date(expirationDateTimeUtc || NaN);
  const days = daysBetween(now, end);
  const isExpired = status === DmmOpenBankingAccountStatus.Inactive || end < now;
  return {
    /** It is being given. */
    isLoading: status === DmmOpenBankingAccountStatus.Loading,
    isExpired,
    /** The day on which it ends, when that is soon. */
    endDay: !isExpired && days <= EXPIRING ? nameEnd(end, days) : undefined,
  };
};
