import { round } from 'es-toolkit';
import { useSelector } from 'react-redux';
import type { Vault } from '#records/types.ts';
import { selectSelectedAccount } from '#state/selectors.ts';
import { BannerGoalExpiredSimple, BannerGoalExpiredWithMoney, BannerGoalExpiredWithoutEnoughMoney } from './expiredBanners.tsx';
import { useBannerLinks } from './useBannerLinks.ts';

/** The goal's date has passed. What can still be done depends on the money that is missing. */
export const BannerGoalExpired = ({ vault: { balance, goalInformation: goal } }: { vault: Vault }) => {
  const available = useSelector(selectSelectedAccount)?.availableBalance ?? 0;
  const { editGoal, addMoney } = useBannerLinks();
  const target = goal?.targetBalance ?? 0;
  const amountToAdd = round(target - balance, 2);
  if (!target || !(amountToAdd > 0)) return <BannerGoalExpiredSimple />;
  if (amountToAdd > available) return <BannerGoalExpiredWithoutEnoughMoney handlePressButton={editGoal} />;
  return <BannerGoalExpiredWithMoney amountToAdd={amountToAdd} handlePressButton={addMoney(amountToAdd)} handlePressLink={editGoal} />;
};
