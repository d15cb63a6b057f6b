/** What a banner of a vault is about. */
export const DisclaimerType = {
  VaultCompletedGoal: 'VaultCompletedGoal',
  VaultRuleCreation: 'VaultRuleCreation',
  VaultGoalSetupReminder: 'VaultGoalSetupReminder',
  VaultImageCustomizationInfo: 'VaultImageCustomizationInfo',
  EmergencyFundExpensesUpdateReminder: 'EmergencyFundExpensesUpdateReminder',
  EmergencyFundTargetIncreaseReminder: 'EmergencyFundTargetIncreaseReminder',
  TransferToCompleteGoal: 'TransferToCompleteGoal',
  CompletedGoalTransferredFunds: 'CompletedGoalTransferredFunds',
} as const;
export type DisclaimerType = (typeof DisclaimerType)[keyof typeof DisclaimerType];
