/** The host's own screens, by local id. */
const NAMES: Readonly<Record<string, string>> = {
  R21: 'Scheduled transfer',
  R24: 'Credit limit',
  R25: 'Payment day',
  R26: 'Payment option',
  R43: 'Contacts',
  R47: 'Savings',
  R50: 'Accounts',
  R54: 'Add an account of another bank',
  R57: 'For you',
  R61: 'Open an account',
  R68: 'Transfers',
  R69: 'Pay',
  R71: 'Profile',
  R79: 'Direct debit',
  R80: 'Multichannel code',
  R95: 'Investments',
  R118: 'Account',
  R145: 'Transaction',
  R154: 'Savings vaults',
  R170: 'Plans',
  R207: 'Scheduled payment',
  R209: 'Credit card',
  R225: 'Renew the consent',
  R229: 'Notification settings',
};

export const screenName = (localId: string): string => NAMES[localId] ?? `Screen ${localId}`;
