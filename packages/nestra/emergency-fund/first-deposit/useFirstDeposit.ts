import { useNavigation } from '@react-navigation/native';
import { ConfirmationOperation, useOperationStatus } from '@vantor/core/screen-kit';
import { sleep } from '@vantor/core/utilities';
import { noop } from 'es-toolkit';
import { useSelector } from 'react-redux';
import { EventLabelFrequencyType, NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import type { FrequencyType } from '#enums/FrequencyType.ts';
import { TransferOperation } from '#enums/TransferOperation.ts';
import { hasEnoughBalance } from '#money/slots.ts';
import { useInterestQuestion } from '#money/useInterestQuestion.ts';
import { useTransfer } from '#money/useTransfer.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { selectSelectedAccount, selectSelectedVault } from '#state/selectors.ts';
import type { IncreaseFundFrequency } from './IncreaseFundFrequencySelector.tsx';

export interface FirstDeposit {
  amount: number;
  frequency?: IncreaseFundFrequency;
  /** Of the first of several transfers, as an ISO text. */
  date?: string;
}

/** The button shows that it works before the page changes. */
const PAUSE = 750;
const { NESTRA_EMERGENCY_FUND_CONFIRMATION, NESTRA_EMERGENCY_FUND_CONFIRMATION_RECURRING_TRANSFER } = NestraPaths;

/** Leads from the selected account's first deposit into the fund to what confirms it. */
export const useFirstDeposit = ({ amount, frequency, date }: FirstDeposit) => {
  const { navigate } = useNestraNavigation();
  const { isFocused } = useNavigation();
  const askAboutInterest = useInterestQuestion();
  const vault = useSelector(selectSelectedVault);
  const selected = useSelector(selectSelectedAccount);
  const transfer = useTransfer({ operation: TransferOperation.Deposit, vaultId: vault?.id, pause: PAUSE, onUnavailable: noop });
  const { operationStatus: planStatus, setOperationStatus } = useOperationStatus();
  const account = transfer.accounts.find(({ id }) => id === selected?.id) ?? selected;

  const depositOnce = () => {
    if (!account || !vault) return;
    void transfer.simulate({ slot: account, amount }, (transferSimulationInformation) =>
      navigate(NESTRA_EMERGENCY_FUND_CONFIRMATION, { source: account, destination: vault, transferSimulationInformation }),
    );
  };
  const plan = async (rhythm: FrequencyType) => {
    if (!date) return;
    setOperationStatus(ConfirmationOperation.loading);
    await sleep(PAUSE);
    if (isFocused()) navigate(NESTRA_EMERGENCY_FUND_CONFIRMATION_RECURRING_TRANSFER, { frequency: rhythm, date, amount });
  };
  const proceed = () => {
    if (!frequency) return;
    NestraFirebaseActionEventsCreators.firstReinforcement.firstReinforcement(EventLabelFrequencyType[frequency]);
    if (frequency === 'UNIQUE') depositOnce();
    else void plan(frequency);
  };
  const goOn = () => {
    if (!account || hasEnoughBalance(amount, account)) proceed();
    else askAboutInterest(proceed);
  };
  return { account, isOpening: transfer.isOpening, operationStatus: planStatus ?? transfer.operationStatus, goOn };
};
