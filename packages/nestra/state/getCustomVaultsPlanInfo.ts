import { CustomVaultsPlanType } from '#enums/CustomVaultsPlanType.ts';
import type { NestraDashboard } from '#service/replies/index.ts';
import type { CustomVaultsPlanInfo } from './NestraState.ts';

export const getCustomVaultsPlanInfo = ({
  isCustomVaultsLimited,
  maxCustomVaults,
  numberOfCustomVaults,
}: NestraDashboard): CustomVaultsPlanInfo => {
  if (!isCustomVaultsLimited) return { currentPlan: CustomVaultsPlanType.PLAN_PREMIUM, needToUpdate: false };
  return {
    currentPlan: maxCustomVaults === 1 ? CustomVaultsPlanType.PLAN_FREE : CustomVaultsPlanType.PLAN_PLUS,
    needToUpdate: numberOfCustomVaults >= maxCustomVaults,
  };
};
