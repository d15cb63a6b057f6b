import { useCurrencyFormatter, type ImageSource } from '@component-factory/base';
import type { Confirmation } from '@vantor/business-kit/credentials';
import type { RawId } from '@vantor/core/answers';
import { NativeBridgeAccounts } from '@vantor/core/bridges';
import { useModalContext } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { TransferOperation } from '#enums/TransferOperation.ts';
import { type AskedTransfer, isOf, simulateTransfer } from '#money/simulateTransfer.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { NestraService } from '#service/NestraService.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { useUpdateCurrentVault } from '#vault-changes/useUpdateCurrentVault.ts';
import { toProof } from './toProof.ts';
import type { TransferConfirmation } from './types.ts';
import { useAuthorisedChange } from './useAuthorisedChange.ts';
import { usePreparation } from './usePreparation.ts';

const { NESTRA_DECIDE_LATER_CONCLUSION, NESTRA_OPERATIONS_WITHDRAW_MONEY_CONCLUSION } = NestraPaths;
const { Deposit, DepositAndCreateGoal, Withdrawal } = TransferOperation;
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

/** What the customer has asked for, as the service is told it. */
const toAsked = (accountId: number, { isAdd, source, destination, newVaultProps, ...shown }: TransferConfirmation): AskedTransfer => {
  const { amount } = shown.transferSimulationInformation;
  if (newVaultProps) {
    const newVaultInformation = { description: newVaultProps.name, category: newVaultProps.category };
    return { accountId, operation: DepositAndCreateGoal, slot: source, amount, newVaultInformation };
  }
  if (isAdd) return { accountId, operation: Deposit, vaultId: destination.id, slot: source, amount };
  return { accountId, operation: Withdrawal, vaultId: source.id, slot: destination, amount };
};

/** Moves the money that the customer has been shown, and leads on. */
export const useExecuteTransfer = (transfer: TransferConfirmation, pictures: Pictures) => {
  const { isAdd, destination, shouldUpdateVault, newVaultProps } = transfer;
  const { t } = useTranslation();
  const format = useCurrencyFormatter();
  const dispatch = useDispatch();
  const { navigate, goToDashboard, resetToVault } = useNestraNavigation();
  const updateVault = useUpdateCurrentVault();
  const { openModalError } = useModalContext();
  const { change, isRunning } = useAuthorisedChange();
  const asked = toAsked(useSelectedAccountId(), transfer);
  const preparation = usePreparation(() => simulateTransfer(asked), transfer.transferSimulationInformation);
  const { simulationInfo: information, getReady, carryOut } = preparation;

  const goOn = (idTransfer?: RawId) => {
    const { amount } = asked;
    if (newVaultProps) return navigate(NESTRA_DECIDE_LATER_CONCLUSION, { amount, name: destination.name });
    if (isAdd) return resetToVault({ ...PLAY, toastMessage: t('nestra.operations.confirmation.add.toast', { amount: format(amount) }) });
    navigate(NESTRA_OPERATIONS_WITHDRAW_MONEY_CONCLUSION, {
      ...pictures,
      idTransfer,
      destination: destination.name,
      transferSimulationInformation: information,
    });
  };
  /** Whatever became of it, the other side may hold something else now, and the next transfer starts anew. */
  const send = async (confirmation: Confirmation) => {
    const result = await NestraService.executeTransferOperation(toProof(confirmation));
    if (result.outcome !== 'refused') {
      void NativeBridgeAccounts.refreshAccountsAsync();
      dispatch(NestraActions.resetOperation());
      if (!asked.slot.isAccount) void updateVault({ vaultId: asked.slot.id });
    }
    return result;
  };
  /** Another device may have asked for something else in the same instant. */
  const tellOther = (amount = Number.NaN) => {
    goToDashboard();
    openModalError(t('nestra.operations.confirmation.otherTransfer', { amount: format(Math.abs(amount)) }), t('nestra.okButton'));
  };

  const execute = (confirmation: Confirmation) => {
    tellConfirmation(transfer);
    return change({
      send: () => carryOut('transfer', () => send(confirmation)),
      settle: (executed) => {
        const vaultId = (isAdd ? executed.creditTransactionHistory : executed.debitTransactionHistory)?.vaultId;
        if (shouldUpdateVault) return updateVault({ vaultId, setCurrentVault: newVaultProps && vaultId !== undefined });
      },
      leave: ({ creditTransactionHistory: credit, debitTransactionHistory: debit }) => {
        const amount = (credit ?? debit)?.amount;
        if (isOf(asked, { amount, credit, debit })) goOn((isAdd ? credit : debit)?.id);
        else tellOther(amount);
      },
      lookUp: () => (newVaultProps ? goToDashboard() : resetToVault()),
    });
  };
  return { execute, isRunning, information, getReady };
};
