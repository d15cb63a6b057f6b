import { useNavigation } from '@react-navigation/native';
import { describeFailure } from '@vantor/core/effects';
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { useAfterClosing } from '#components/useAfterClosing.ts';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { DefaultCategories } from '#enums/DefaultCategories.ts';
import { TransferOperation } from '#enums/TransferOperation.ts';
import { simulateTransfer } from '#money/simulateTransfer.ts';
import { lacksCosts } from '#money/slots.ts';
import { useInterestQuestion } from '#money/useInterestQuestion.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { tellFailure } from '#service/tellFailure.ts';
import { selectSelectedAccount } from '#state/selectors.ts';
import { usePutAside } from './usePutAside.ts';

const operation = TransferOperation.DepositAndCreateGoal;
const category = DefaultCategories.DecideLater;
const { NESTRA_DECIDE_LATER_CONFIRMATION_TRANSFER, NESTRA_DECIDE_LATER_CONFIRMATION_RECURRING_TRANSFER } = NestraPaths;

/**
 * Leads from the form to what confirms it; a single transfer once the service has said that it can be made. The drawer that asked closes
 * before; closed by the customer, it leads nowhere.
 */
export const useHandOver = (closeDrawer: () => void) => {
  const { navigate } = useNestraNavigation();
  const account = useSelector(selectSelectedAccount);
  const accountId = useSelectedAccountId();
  const { isFocused } = useNavigation();
  const askAboutInterest = useInterestQuestion();
  const { frequency, amount, date } = usePutAside();
  const { choose, onCloseEnd } = useAfterClosing(1);
  const latest = useRef<symbol>(undefined);
  const [isRunning, setIsRunning] = useState(false);

  const handleTransfer = async (name: string) => {
    if (isRunning) return;
    if (!account || !frequency || amount <= 0) return closeDrawer();
    if (frequency !== 'UNIQUE') {
      if (date) choose(() => navigate(NESTRA_DECIDE_LATER_CONFIRMATION_RECURRING_TRANSFER, { frequency, date, amount, name }));
      return closeDrawer();
    }
    const handOver = Symbol('hand-over');
    latest.current = handOver;
    setIsRunning(true);
    const closeWith = (next: () => void) => {
      if (latest.current !== handOver || !isFocused()) return;
      choose(next);
      closeDrawer();
    };
    try {
      const newVaultInformation = { description: name, category };
      const transferInformation = await simulateTransfer({ accountId, operation, slot: account, amount, newVaultInformation });
      const goOn = () => navigate(NESTRA_DECIDE_LATER_CONFIRMATION_TRANSFER, { transferInformation, name, category });
      const isShort = lacksCosts(amount, transferInformation.commissions, account);
      closeWith(() => (isShort ? askAboutInterest(goOn) : goOn()));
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
