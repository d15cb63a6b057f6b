import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { ContinueButton } from '@vantor/core/screen-kit';
import { noop } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import type { TransferSimulationInformation } from '#service/replies/index.ts';
import { NestraActions } from '#state/nestraSlice.ts';

interface WithdrawMoneyConclusionButtonsProps {
  destination: string;
  transferSimulationInformation: TransferSimulationInformation;
}

/** The ways on: to the vault that gave the money, and to who has it now. */
export const WithdrawMoneyConclusionButtons = ({ destination, transferSimulationInformation }: WithdrawMoneyConclusionButtonsProps) => {
  const { isAccountingTransfer, creditVault } = transferSimulationInformation;
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { resetToVault } = useNestraNavigation();
  const events = NestraFirebaseActionEventsCreators[isAccountingTransfer ? 'withdrawMoneyFinToAccount' : 'withdrawMoneyFinToVault'];

  const finish = () => {
    events.ok();
    resetToVault();
  };
  const goToDestination = () => {
    events.goTo();
    if (isAccountingTransfer) return void NativeBridgeNavigation.goToAccountsTab().catch(noop); // told on the console already
    if (creditVault) dispatch(NestraActions.updateVaultIdSelected(creditVault.id));
    resetToVault();
  };
  return (
    <ContinueButton
      button={{
        testID: 'nestra-withdraw-money-ok',
        appearance: 'outline',
        variant: 'light',
        children: t('nestra.okButton'),
        onPress: finish,
      }}
      link={{
        testID: 'nestra-withdraw-money-destination',
        appearance: 'ghost',
        variant: 'light',
        children: t('nestra.operations.conclusion.link', { selectedDestination: destination }),
        onPress: goToDestination,
      }}
    />
  );
};
