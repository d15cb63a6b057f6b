export const VaultType = {
  None: 'None',
  MoneyBox: 'MoneyBox',
  EmergencyFund: 'EmergencyFund',
  GenericVault: 'GenericVault',
} as const;
export type VaultType = (typeof VaultType)[keyof typeof VaultType];
