import type { ActivityType, DisclaimerType } from './contracts.ts';
import type { Vault } from './types.ts';

interface Tip {
  type: DisclaimerType;
  /** What the customer does by closing it; the others stay for as long as they hold. */
  onCloseActivity?: ActivityType;
  holdsFor: (vault: Vault) => boolean;
}

const NEARLY = 0.9;
const LAST_MULTIPLIER = 12;

const isReached = ({ cents, target = Infinity }: Vault) => cents >= target;

const tips: readonly Tip[] = [
  { type: 'CompletedGoalTransferredFunds', holdsFor: (vault) => vault.completion !== undefined && vault.cents === 0 },
  {
    type: 'VaultGoalSetupReminder',
    onCloseActivity: 'VaultGoalSetupReminderBannerClosed',
    holdsFor: ({ type, target }) => type === 'GenericVault' && !target,
  },
  {
    type: 'VaultImageCustomizationInfo',
    onCloseActivity: 'VaultImageCustomizationInfoBannerClosed',
    holdsFor: ({ type, imageId, rules }) => type === 'GenericVault' && !imageId && rules.length > 0,
  },
  {
    type: 'TransferToCompleteGoal',
    onCloseActivity: 'TransferToCompleteGoalBannerClosed',
    holdsFor: (vault) => !isReached(vault) && vault.cents >= NEARLY * (vault.target ?? Infinity),
  },
  {
    type: 'EmergencyFundExpensesUpdateReminder',
    onCloseActivity: 'EmergencyFundExpensesReminderBannerClosed',
    holdsFor: (vault) => vault.multiplier !== undefined && !isReached(vault),
  },
  {
    type: 'EmergencyFundTargetIncreaseReminder',
    onCloseActivity: 'EmergencyFundTargetIncreaseReminderBannerClosed',
    holdsFor: (vault) => (vault.multiplier ?? LAST_MULTIPLIER) < LAST_MULTIPLIER && isReached(vault),
  },
];

/** What the vault's page has to say, without what the customer has closed. */
export const tipsOf = (vault: Vault) =>
  tips
    .filter(({ onCloseActivity, holdsFor }) => holdsFor(vault) && !(onCloseActivity && vault.activities.has(onCloseActivity)))
    .map(({ type, onCloseActivity }) => ({ type, onCloseActivity, vaults: [vault.id] }));
