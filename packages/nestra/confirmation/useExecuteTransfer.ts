import { useCurrencyFormatter, type ImageSource } from '@component-factory/base';
import type { Confirmation } from '@vantor/business-kit/credentials';
import { NativeBridgeAccounts } from '@vantor/core/bridges';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { NestraService } from '#service/NestraService.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { useUpdateCurrentVault } from '#vault-changes/useUpdateCurrentVault.ts';
import { toProof } from './toProof.ts';
import type { TransferConfirmation } from './types.ts';
import { useAuthorisedChange } from './useAuthorisedChange.ts';

const { NESTRA_DECIDE_LATER_CONCLUSION, NESTRA_OPERATIONS_WITHDRAW_MONEY_CONCLUSION } = NestraPaths;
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
  const { amount } = transferSimulationInformation;
  const { t } = useTranslation();
  const format = useCurrencyFormatter();
  const dispatch = useDispatch();
  const { navigate, goToDashboard, resetToVault } = useNestraNavigation();
  const updateVault = useUpdateCurrentVault();
  const { change, isRunning } = useAuthorisedChange();

  const goOn = (idTransfer?: string) => {
    if (newVaultProps) return navigate(NESTRA_DECIDE_LATER_CONCLUSION, { amount, name: destination.name });
    if (isAdd) return resetToVault({ ...PLAY, toastMessage: t('nestra.operations.confirmation.add.toast', { amount: format(amount) }) });
    navigate(NESTRA_OPERATIONS_WITHDRAW_MONEY_CONCLUSION, {
      ...pictures,
      idTransfer,
      destination: destination.name,
      transferSimulationInformation,
    });
  };
  const otherSide = isAdd ? source : destination;
  /** Whatever became of it, the accounts and the other vault may hold something else now, and the next transfer starts anew. */
  const send = async (confirmation: Confirmation) => {
    const result = await NestraService.executeTransferOperation(toProof(confirmation));
    if (result.outcome !== 'refused') {
      void NativeBridgeAccounts.refreshAccountsAsync();
      dispatch(NestraActions.resetOperation());
      if (!otherSide.isAccount) void updateVault({ vaultId: otherSide.id });
    }
    return result;
  };

  const execute = (confirmation: Confirmation) => {
    tellConfirmation(transfer);
    return change({
      send: () => send(confirmation),
      settle: ({ creditTransactionHistory, debitTransactionHistory }) => {
        const vaultId = (isAdd ? creditTransactionHistory : debitTransactionHistory)?.vaultId;
        if (shouldUpdateVault) return updateVault({ vaultId, setCurrentVault: newVaultProps && vaultId !== undefined });
      },
      leave: ({ creditTransactionHistory, debitTransactionHistory }) =>
        goOn((isAdd ? creditTransactionHistory : debitTransactionHistory)?.id),
      lookUp: () => (newVaultProps ? goToDashboard() : resetToVault(PLAY)),
    });
  };
  return { execute, isRunning };
};
