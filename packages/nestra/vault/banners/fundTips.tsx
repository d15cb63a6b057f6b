import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { TryAgain } from '#components/TryAgain.tsx';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { EMERGENCY_FUND_MULTIPLIERS } from '#constants/formLimits.ts';
import { DisclaimerType } from '#enums/DisclaimerType.ts';
import { VaultType } from '#enums/VaultType.ts';
import type { Vault } from '#records/types.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { BannerTip } from './BannerTip.tsx';
import { useVaultDisclaimer } from './useVaultDisclaimer.ts';

const { NESTRA_EMERGENCY_FUND_SPENDING_DEFINITION, NESTRA_EMERGENCY_FUND_EDIT } = NestraPaths;
const getNestra = ({ appState }: NestraRootState) => appState.nestra;

/** Proposes to look at the expenses again. The form starts with their average. */
export const BannerTipEditSpendingFund = () => {
  const dispatch = useDispatch();
  const accountId = useSelectedAccountId();
  const { navigate, canOpen } = useNestraNavigation();
  const { bannerClosed, handleCloseBanner } = useVaultDisclaimer(DisclaimerType.EmergencyFundExpensesUpdateReminder);
  const value = Math.ceil(useSelector((state: NestraRootState) => getNestra(state).averageMonthlyExpensesValue) ?? 0);
  const hasFailed = useSelector((state: NestraRootState) => getNestra(state).hasExpensesFailure);

  const read = () => dispatch(NestraActions.getAverageMonthlyExpensesOperationRequest({ accountId }));
  useEffect(() => {
    dispatch(NestraActions.getAverageMonthlyExpensesOperationRequest({ accountId }));
  }, [dispatch, accountId]);

  if (bannerClosed || !canOpen(NESTRA_EMERGENCY_FUND_SPENDING_DEFINITION)) return null;
  if (hasFailed) return <TryAgain onPress={read} />;
  if (!value) return null;
  return (
    <BannerTip
      name="bannerTipEditSpendingFund"
      handlePressButton={() => navigate(NESTRA_EMERGENCY_FUND_SPENDING_DEFINITION, { value, isEditing: true })}
      handleCloseBanner={handleCloseBanner}
    />
  );
};

/** The fund holds what it should: it could hold the expenses of more months. */
export const BannerEmergencyFundComplete = ({ vault: { type, goalInformation: goal } }: { vault: Vault }) => {
  const { navigate, canOpen } = useNestraNavigation();
  const { bannerClosed, handleCloseBanner } = useVaultDisclaimer(DisclaimerType.EmergencyFundTargetIncreaseReminder);
  const position = EMERGENCY_FUND_MULTIPLIERS.findIndex((multiplier) => multiplier === goal?.emergencyMultiplier);
  const spendingsMultiplier = EMERGENCY_FUND_MULTIPLIERS[position + 1];
  if (bannerClosed || type !== VaultType.EmergencyFund || !spendingsMultiplier || !canOpen(NESTRA_EMERGENCY_FUND_EDIT)) return null;
  return (
    <BannerTip
      name="emergencyFundTip"
      spendingsMultiplier={spendingsMultiplier}
      handlePressButton={() => navigate(NESTRA_EMERGENCY_FUND_EDIT, { spendingsMultiplier })}
      handleCloseBanner={handleCloseBanner}
    />
  );
};
