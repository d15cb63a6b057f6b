/** What the service is told of the customer's doings. */
export const ActivityType = {
  None: 'None',
  Walkthrough: 'Walkthrough',
  LastVaultVisit: 'LastVaultVisit',
  ViewCompletedGoalBanner: 'ViewCompletedGoalBanner',
  RuleCreationBannerClosed: 'RuleCreationBannerClosed',
  VaultImageCustomizationInfoBannerClosed: 'VaultImageCustomizationInfoBannerClosed',
  EmergencyFundExpensesReminderBannerClosed: 'EmergencyFundExpensesReminderBannerClosed',
  EmergencyFundTargetIncreaseReminderBannerClosed: 'EmergencyFundTargetIncreaseReminderBannerClosed',
  TransferToCompleteGoalBannerClosed: 'TransferToCompleteGoalBannerClosed',
  VaultGoalSetupReminderBannerClosed: 'VaultGoalSetupReminderBannerClosed',
} as const;
export type ActivityType = (typeof ActivityType)[keyof typeof ActivityType];
