/** What a message on direct debits is for. */
export const DirectDebitUseCaseEnum = {
  ListActive: 'ListActive',
  ListInactive: 'ListInactive',
  ToggleToActive: 'ToggleToActive',
  ToggleToInactive: 'ToggleToInactive',
} as const;
export type DirectDebitUseCaseEnum = (typeof DirectDebitUseCaseEnum)[keyof typeof DirectDebitUseCaseEnum];
