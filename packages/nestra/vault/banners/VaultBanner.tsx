import { VaultType } from '#enums/VaultType.ts';
import type { Vault } from '#records/types.ts';
import { BannerGoalCompleted } from './BannerGoalCompleted.tsx';
import { BannerGoalExpired } from './BannerGoalExpired.tsx';
import { useTransferToAccount } from './useTransferToAccount.ts';
import { VaultDisclaimerBanners } from './VaultDisclaimerBanners.tsx';

const GoalCompleted = ({ vault }: { vault: Vault }) => {
  const { transfer, isRunning } = useTransferToAccount(vault);
  return <BannerGoalCompleted handlePressButton={transfer} isRunning={isRunning} />;
};

/** Tells how the vault's goal stands, or else what the service proposes. */
export const VaultBanner = ({ vault }: { vault: Vault }) => {
  const { goalCompleted, targetDateOutDated } = vault.goalInformation ?? {};
  const isGoal = vault.type === VaultType.GenericVault;
  if (isGoal && goalCompleted && vault.balance > 0) return <GoalCompleted vault={vault} />;
  if (isGoal && targetDateOutDated && !goalCompleted) return <BannerGoalExpired vault={vault} />;
  return <VaultDisclaimerBanners vault={vault} />;
};
