import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useLoaderWhile } from '#components/useLoaderWhile.ts';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { useTransferContext } from '#confirmation/useTransferContext.ts';
import { TransferOperation } from '#enums/TransferOperation.ts';
import { isAnswerTo } from '#money/isAnswerTo.ts';
import { AccountFactory } from '#records/AccountFactory.ts';
import type { Vault } from '#records/types.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { NestraService } from '#service/NestraService.ts';
import { tellFailure } from '#service/tellFailure.ts';
import { selectSelectedAccount } from '#state/selectors.ts';

const { NESTRA_OPERATIONS_WITHDRAW_MONEY_CONFIRMATION } = NestraPaths;
const operation = TransferOperation.Withdrawal;

/** Prepares that all of a vault's money goes to the selected account; the customer confirms it on the next page. */
export const useTransferToAccount = (vault: Vault): (() => void) | undefined => {
  const accountId = useSelectedAccountId();
  const known = useSelector(selectSelectedAccount);
  const { navigate, canOpen } = useNestraNavigation();
  const router = useNavigation();
  const { open, ask } = useTransferContext({ accountId, vaultId: vault.id, operation });
  const [isRunning, setIsRunning] = useState(false);
  useLoaderWhile(isRunning);

  const prepare = async () => {
    const context = await open();
    const account = context?.accounts.find(({ id }) => id === accountId);
    const simulation = account && (await ask(() => NestraService.executeTransferSimulationOperation({ accountId, amount: vault.balance })));
    if (!simulation || !router.isFocused()) return;
    const { information } = simulation;
    const destination = AccountFactory.createAccount(account, known);
    if (!isAnswerTo({ operation, vaultId: vault.id, slot: destination, amount: vault.balance }, information))
      throw new Error('The simulation is of another transfer');
    navigate(NESTRA_OPERATIONS_WITHDRAW_MONEY_CONFIRMATION, {
      source: vault,
      destination,
      transferSimulationInformation: information,
    });
  };
  const start = () => {
    setIsRunning(true);
    void prepare()
      .catch(tellFailure)
      .finally(() => setIsRunning(false));
  };
  return canOpen(NESTRA_OPERATIONS_WITHDRAW_MONEY_CONFIRMATION) ? start : undefined;
};
