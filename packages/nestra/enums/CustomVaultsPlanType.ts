/** How many vaults of their own the customer's plan allows: one, some, or any number. */
export const CustomVaultsPlanType = {
  PLAN_FREE: 'plan_free',
  PLAN_PLUS: 'plan_plus',
  PLAN_PREMIUM: 'plan_premium',
} as const;
export type CustomVaultsPlanType = (typeof CustomVaultsPlanType)[keyof typeof CustomVaultsPlanType];
