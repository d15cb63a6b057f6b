import { round } from 'es-toolkit';
import { DisclaimerType } from '#enums/DisclaimerType.ts';
import type { Vault } from '#records/types.ts';
import { BannerTip, type BannerTipProps } from './BannerTip.tsx';
import { BannerTipGoalCompletedEditGoal } from './BannerTipGoalCompletedEditGoal.tsx';
import { BannerEmergencyFundComplete, BannerTipEditSpendingFund } from './fundTips.tsx';
import { useBannerLinks } from './useBannerLinks.ts';
import { useVaultDisclaimer } from './useVaultDisclaimer.ts';

interface SlotProps extends Pick<BannerTipProps, 'name'> {
  type: DisclaimerType;
  open?: () => void;
}

const Slot = ({ type, name, open }: SlotProps) => {
  const { bannerClosed, handleCloseBanner } = useVaultDisclaimer(type);
  return bannerClosed || !open ? null : <BannerTip name={name} handlePressButton={open} handleCloseBanner={handleCloseBanner} />;
};

/** The tips that the service has for the vault, in the order of their weight. One that proposes nothing isn't shown. */
export const VaultDisclaimerBanners = ({ vault }: { vault: Vault }) => {
  const { editGoal, addMoney } = useBannerLinks();
  const missing = round((vault.goalInformation?.targetBalance ?? 0) - vault.balance, 2);
  return (
    <>
      <BannerTipGoalCompletedEditGoal />
      <Slot type={DisclaimerType.VaultGoalSetupReminder} name="bannerTipEditGoal" open={editGoal} />
      <Slot type={DisclaimerType.VaultImageCustomizationInfo} name="bannerTipEditImage" open={editGoal} />
      <Slot type={DisclaimerType.TransferToCompleteGoal} name="bannerAddAmount" open={missing > 0 ? addMoney(missing) : undefined} />
      <BannerTipEditSpendingFund />
      <BannerEmergencyFundComplete vault={vault} />
    </>
  );
};
