import { useHandler } from '@component-factory/base';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { getRefusal } from '@vantor/core/errors';
import { ConfirmationOperation, useOperationStatus } from '@vantor/core/screen-kit';
import { sleep } from '@vantor/core/utilities';
import { useCallback, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { TransferOperation } from '#enums/TransferOperation.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import type { TransferSimulationInformation } from '#service/replies/index.ts';
import { NestraService } from '#service/NestraService.ts';
import { tellFailure } from '#service/tellFailure.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { useClosingCheck } from '#vault-changes/useClosingCheck.ts';
import { type AskedTransfer, simulateTransfer } from './simulateTransfer.ts';
import { lacksCosts } from './slots.ts';
import { useInterestQuestion } from './useInterestQuestion.ts';
import { useMoneySlots } from './useMoneySlots.ts';

interface TransferOptions extends Pick<AskedTransfer, 'operation' | 'vaultId'> {
  /** How long the button shows that it has worked before the page changes. */
  pause?: number;
  /** Nobody has told who can take part. Back to the page before, unless told. */
  onUnavailable?: () => void;
}

/**
 * One transfer until the customer confirms it: finds out who can take part, and what it would do. Only the latest simulation leads on, if it
 * is of what was asked and its page is still in front.
 */
export const useTransfer = ({ operation, vaultId, pause = 0, onUnavailable }: TransferOptions) => {
  const dispatch = useDispatch();
  const { isFocused } = useNavigation();
  const { goBack } = useNestraNavigation();
  const checkClosing = useClosingCheck();
  const accountId = useSelectedAccountId();
  const context = { accountId, vaultId, operation };
  const slots = useMoneySlots();
  const { operationStatus, setOperationStatus } = useOperationStatus();
  const [isOpening, setIsOpening] = useState(true);
  const askAboutInterest = useInterestQuestion();
  const isNew = useRef(true);
  const latest = useRef<symbol>(undefined);

  const openContext = useHandler(async () => {
    isNew.current = false;
    setIsOpening(true);
    dispatch(NestraActions.resetOperation());
    try {
      const sides = await NestraService.initTransferContextOperation(context);
      if (isFocused()) dispatch(NestraActions.updateOperation({ accountId, ...sides }));
    } catch (error) {
      const refusal = getRefusal(error);
      // A page that goes on all the same hears of a closed vault from the simulation.
      if (refusal && !onUnavailable && (await checkClosing(refusal))) return;
      if (!isFocused()) return;
      tellFailure(error);
      (onUnavailable ?? goBack)();
    }
    setIsOpening(false);
  });
  /** What an earlier transfer has left doesn't count, and an executed one leaves nothing. */
  const openIfNeeded = useHandler(() => {
    if (isNew.current || slots.moneySlots.length === 0) void openContext();
  });
  useFocusEffect(
    useCallback(() => {
      openIfNeeded();
      return () => {
        latest.current = undefined;
      };
    }, [openIfNeeded]),
  );

  const simulate = useHandler(
    async ({ slot, amount }: Pick<AskedTransfer, 'slot' | 'amount'>, goOn: (information: TransferSimulationInformation) => void) => {
      const simulation = Symbol('simulation');
      latest.current = simulation;
      const isCurrent = () => latest.current === simulation;
      setOperationStatus(ConfirmationOperation.loading);
      try {
        const information = await simulateTransfer({ ...context, slot, amount });
        if (!isCurrent()) return;
        const lead = async () => {
          setOperationStatus(ConfirmationOperation.done);
          await sleep(pause);
          if (isCurrent()) goOn(information);
        };
        if (operation === TransferOperation.Withdrawal || !lacksCosts(amount, information.commissions, slot)) return await lead();
        setOperationStatus(undefined);
        askAboutInterest(() => void lead());
      } catch (error) {
        if (!isCurrent()) return;
        setOperationStatus(undefined);
        tellFailure(error);
        if (getRefusal(error) && !(await checkClosing()) && !slot.isAccount) await checkClosing(undefined, slot.id);
      }
    },
  );
  return {
    ...slots,
    isOpening,
    /** From the press until the next page is there. */
    isSimulating: operationStatus !== undefined,
    operationStatus: isOpening ? ConfirmationOperation.loading : operationStatus,
    simulate,
  };
};
