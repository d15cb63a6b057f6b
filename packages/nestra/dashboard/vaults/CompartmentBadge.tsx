import { useTranslation } from 'react-i18next';
import { VaultType } from '#enums/VaultType.ts';
import type { Vault } from '#records/types.ts';
import { CompartmentRightIcon } from './CompartmentRightIcon.tsx';
import { GoalStatusIcon } from './GoalStatusIcon.tsx';

const UnseenTransactionsBadge = ({ count }: { count: number }) => (
  <CompartmentRightIcon
    label={useTranslation().t('nestra.dashboard.vaultBadges.news', { number: count })}
    text={String(count)}
    color="color_02.100"
    containerColor="color_01.50"
  />
);

/** What is to be known of a vault at a glance: how its goal stands, or what is new in it. */
export const CompartmentBadge = ({ vault }: { vault: Vault }) => {
  const { type, goalInformation: goal, pendingEvents, totalUnseenTransactions } = vault;
  if (type === VaultType.GenericVault && (goal?.goalCompleted || goal?.targetDateOutDated))
    return <GoalStatusIcon isCompleted={goal.goalCompleted === true} />;
  if (type === VaultType.EmergencyFund && goal?.emergencyMultiplier)
    return <CompartmentRightIcon text={`${goal.emergencyMultiplier}x`} containerColor="color_01.50" />;
  const count = pendingEvents || totalUnseenTransactions;
  return type === VaultType.MoneyBox && count ? <UnseenTransactionsBadge count={count} /> : null;
};
