import { useCurrencyFormatter, type ImageSource } from '@component-factory/base';
import type { Confirmation } from '@vantor/business-kit/credentials';
import { NativeBridgeAccounts } from '@vantor/core/bridges';
import { useModalContext } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { Refusal } from '#service/CommandOutcome.ts';
import { NestraService } from '#service/NestraService.ts';
import type { ExecutedTransfer } from '#service/replies/index.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { useUpdateCurrentVault } from '#vault-changes/useUpdateCurrentVault.ts';
import { toProof } from './toProof.ts';
import type { TransferConfirmation } from './types.ts';
import { useAuthorisedChange } from './useAuthorisedChange.ts';
import { useRenewal } from './useRenewal.ts';

const { NESTRA_DECIDE_LATER_CONCLUSION, NESTRA_OPERATIONS_WITHDRAW_MONEY_CONCLUSION } = NestraPaths;
const HALF_A_CENT = 0.005;
const PLAY = { animationTransferProps: { playAnimation: true } };

const events = NestraFirebaseActionEventsCreators;
const tellConfirmation = ({ isAdd, transferSimulationInformation: { isAccountingTransfer } }: TransferConfirmation) => {
  if (isAdd) return isAccountingTransfer ? events.addMoneyConfirmationAccount.confirm() : events.addMoneyConfirmationVault.confirm();
  return isAccountingTransfer ? events.withdrawMoneyConfirmationToAccount.confirm() : events.withdrawMoneyConfirmationToVault.confirm();
};

interface Pictures {
  sourceImage?: ImageSource;
  destinationImage?: ImageSource;
}

/** Moves the money that the customer has been shown, and leads on. */
export const useExecuteTransfer = (transfer: TransferConfirmation, pictures: Pictures) => {
  const { isAdd, source, destination, transferSimulationInformation, shouldUpdateVault, newVaultProps } = transfer;
  const { amount: confirmed } = transferSimulationInformation;
  const { t } = useTranslation();
  const format = useCurrencyFormatter();
  const dispatch = useDispatch();
  const { navigate, goToDashboard, resetToVault } = useNestraNavigation();
  const updateVault = useUpdateCurrentVault();
  const { openModalError } = useModalContext();
  const { change, isRunning } = useAuthorisedChange();
  const renew = useRenewal(transfer);

  const goOn = (amount: number, idTransfer?: string) => {
    if (newVaultProps) return navigate(NESTRA_DECIDE_LATER_CONCLUSION, { amount, name: destination.name });
    if (isAdd) return resetToVault({ ...PLAY, toastMessage: t('nestra.operations.confirmation.add.toast', { amount: format(amount) }) });
    navigate(NESTRA_OPERATIONS_WITHDRAW_MONEY_CONCLUSION, {
      ...pictures,
      idTransfer,
      destination: destination.name,
      transferSimulationInformation: { ...transferSimulationInformation, amount },
    });
  };
  /** The service moves what was simulated last for the customer, which another session may have done. */
  const tellOther = (amount: number) =>
    openModalError(
      t('nestra.operations.confirmation.otherAmount', { amount: format(amount), confirmed: format(confirmed) }),
      t('nestra.okButton'),
    );
  const readOtherSide = () => {
    const { isAccount, id } = isAdd ? source : destination;
    if (isAccount) dispatch(NestraActions.getBalancesRequest());
    else void updateVault({ vaultId: id });
  };
  /** Whatever became of it, the other side may hold something else now, and the next transfer starts anew. */
  const send = async (confirmation: Confirmation) => {
    if (!(await renew())) throw new Refusal({});
    const result = await NestraService.executeTransferOperation(toProof(confirmation));
    if (result.outcome !== 'refused') {
      void NativeBridgeAccounts.refreshAccountsAsync();
      dispatch(NestraActions.resetOperation());
      readOtherSide();
    }
    return result;
  };

  /** What the vault has noted. */
  const notedIn = ({ creditTransactionHistory, debitTransactionHistory }: ExecutedTransfer) =>
    (isAdd ? creditTransactionHistory : debitTransactionHistory) ?? {};
  const execute = (confirmation: Confirmation) => {
    tellConfirmation(transfer);
    return change({
      send: () => send(confirmation),
      settle: (executed) => {
        const { vaultId } = notedIn(executed);
        if (shouldUpdateVault) return updateVault({ vaultId, setCurrentVault: newVaultProps && vaultId !== undefined });
      },
      leave: (executed) => {
        const { id, amount = confirmed } = notedIn(executed);
        goOn(amount, id);
        if (Math.abs(amount - confirmed) > HALF_A_CENT) tellOther(amount);
      },
      lookUp: () => {
        readOtherSide();
        if (newVaultProps) goToDashboard();
        else resetToVault(PLAY);
      },
    });
  };
  return { execute, isRunning };
};
