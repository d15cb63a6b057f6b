import { describeFailure } from '@vantor/core/effects';
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { useAfterClosing } from '#components/useAfterClosing.ts';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { useTransferContext } from '#confirmation/useTransferContext.ts';
import { DefaultCategories } from '#enums/DefaultCategories.ts';
import { TransferOperation } from '#enums/TransferOperation.ts';
import { isAnswerTo } from '#money/isAnswerTo.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { NestraService } from '#service/NestraService.ts';
import type { TransferSimulationInformation } from '#service/replies/index.ts';
import { tellFailure } from '#service/tellFailure.ts';
import { selectSelectedAccount } from '#state/selectors.ts';
import { usePutAside } from './usePutAside.ts';

const operation = TransferOperation.DepositAndCreateGoal;
const category = DefaultCategories.DecideLater;
const { NESTRA_DECIDE_LATER_CONFIRMATION_TRANSFER, NESTRA_DECIDE_LATER_CONFIRMATION_RECURRING_TRANSFER } = NestraPaths;

/**
 * Leads from the form to what confirms it, once the service has said that the first transfer can be made. The drawer that asked closes
 * before; closed by the customer, it leads nowhere.
 */
export const useHandOver = (closeDrawer: () => void) => {
  const { navigate } = useNestraNavigation();
  const account = useSelector(selectSelectedAccount);
  const { ask } = useTransferContext({ accountId: useSelectedAccountId(), operation });
  const { frequency, amount, date } = usePutAside();
  const { choose, onCloseEnd } = useAfterClosing(1);
  const latest = useRef<symbol>(undefined);
  const [isRunning, setIsRunning] = useState(false);

  const goOn = (name: string, transferInformation: TransferSimulationInformation) => {
    if (frequency === 'UNIQUE') navigate(NESTRA_DECIDE_LATER_CONFIRMATION_TRANSFER, { transferInformation, name, category });
    else if (frequency && date) navigate(NESTRA_DECIDE_LATER_CONFIRMATION_RECURRING_TRANSFER, { frequency, date, amount, name });
  };
  const handleTransfer = async (name: string) => {
    if (isRunning) return;
    if (!account || amount <= 0) return closeDrawer();
    const handOver = Symbol('hand-over');
    latest.current = handOver;
    setIsRunning(true);
    const closeWith = (next: () => void) => {
      if (latest.current !== handOver) return;
      choose(next);
      closeDrawer();
    };
    try {
      const information = await ask(async () => {
        const transfer = { accountId: account.id, amount, newVaultInformation: { description: name, category } };
        const answer = await NestraService.executeTransferSimulationOperation(transfer);
        if (isAnswerTo({ operation, slot: account, amount }, answer.information)) return answer.information;
        throw new Error('The simulation is of another transfer');
      });
      if (information) closeWith(() => goOn(name, information));
    } catch (error) {
      console.log('Error handleTransfer():', describeFailure(error));
      closeWith(() => tellFailure(error));
    }
  };
  /** The drawer begins to close. */
  const end = () => {
    latest.current = undefined;
    setIsRunning(false);
  };
  return { handleTransfer, isRunning, end, onCloseEnd };
};
