import { DmmOpenBankingAccountStatus } from '#enums/DmmOpenBankingAccountStatus.ts';
import type { DmmOpenBankingAccount } from '#state/accounts/types.ts';

const DAY = 86_400_000;
/** How many days before its end a consent can be renewed. */
const EXPIRING = 7;
const WEEKDAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] as const;

/** Its name in the texts. */
const nameEnd = (end: number, days: number): 'today' | 'tomorrow' | (typeof WEEKDAYS)[number] => {
  if (days < 2) return days < 1 ? 'today' : 'tomorrow';
  return WEEKDAYS[new Date(end).getDay()] ?? 'today';
};

type Consent = Pick<DmmOpenBankingAccount, 'status' | 'expirationDateTimeUtc'>;

/** How it stands with the customer's consent to read an account at another bank. */
export const readConsent = ({ status, expirationDateTimeUtc }: Consent) => {
  const end = expirationDateTimeUtc ? Date.parse(expirationDateTimeUtc) : Infinity;
  const left = end - Date.now();
  const days = Math.round(left / DAY);
  const isExpired = status === DmmOpenBankingAccountStatus.Inactive || left < 0;
  return {
    /** It is being given. */
    isLoading: status === DmmOpenBankingAccountStatus.Loading,
    isExpired,
    /** The day on which it ends, when that is soon. */
    endDay: !isExpired && days <= EXPIRING ? nameEnd(end, days) : undefined,
  };
};
