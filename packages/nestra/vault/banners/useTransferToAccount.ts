import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { TransferOperation } from '#enums/TransferOperation.ts';
import { simulateTransfer } from '#money/simulateTransfer.ts';
import { AccountFactory } from '#records/AccountFactory.ts';
import type { Vault } from '#records/types.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { NestraService } from '#service/NestraService.ts';
import { tellFailure } from '#service/tellFailure.ts';
import { selectSelectedAccount } from '#state/selectors.ts';

const { NESTRA_OPERATIONS_WITHDRAW_MONEY_CONFIRMATION } = NestraPaths;
const operation = TransferOperation.Withdrawal;

/** Prepares that all of a vault's money goes to the selected account; the customer confirms it on the next page, or leaves meanwhile. */
export const useTransferToAccount = (vault: Vault) => {
  const accountId = useSelectedAccountId();
  const known = useSelector(selectSelectedAccount);
  const { navigate, canOpen } = useNestraNavigation();
  const { isFocused } = useNavigation();
  const [isRunning, setIsRunning] = useState(false);

  const prepare = async () => {
    const context = { accountId, vaultId: vault.id, operation };
    const { accounts } = await NestraService.initTransferContextOperation(context);
    if (!isFocused()) return;
    const account = accounts.find(({ id }) => id === accountId);
    if (!account) throw new Error('The account can’t take part');
    const destination = AccountFactory.createAccount(account, known);
    const transferSimulationInformation = await simulateTransfer({ ...context, slot: destination, amount: vault.balance });
    if (isFocused()) navigate(NESTRA_OPERATIONS_WITHDRAW_MONEY_CONFIRMATION, { source: vault, destination, transferSimulationInformation });
  };
  const start = () => {
    if (isRunning) return;
    setIsRunning(true);
    void prepare()
      .catch((error: unknown) => isFocused() && tellFailure(error))
      .finally(() => setIsRunning(false));
  };
  return { transfer: canOpen(NESTRA_OPERATIONS_WITHDRAW_MONEY_CONFIRMATION) ? start : undefined, isRunning };
};
