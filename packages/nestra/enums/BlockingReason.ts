/** Why the savings vaults are closed to a customer. */
export const BlockingReason = {
  NoAccounts: 'NoAccounts',
  UnderAge: 'UnderAge',
} as const;
export type BlockingReason = (typeof BlockingReason)[keyof typeof BlockingReason];
