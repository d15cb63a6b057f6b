/** What the host's screen for direct debits is to show. */
export const DestinationCode = {
  active: 0,
  inactive: 1,
  /** Of switching a debit off or on. */
  confirmation: 2,
  detail: 3,
} as const;
export type DestinationCode = (typeof DestinationCode)[keyof typeof DestinationCode];
