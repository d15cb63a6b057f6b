import { useIsMounted, useModalContext, useToast } from '@vantor/core/screen-kit';
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { ToastStatus } from '#constants/ToastStatus.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import type { CommandReply } from '#service/replies/operations.ts';
import { DMMActions } from '#state/actions.ts';
import type { CommandEnd } from '#state/pending-operations/types.ts';
import { useFollowCommand } from '#state/pending-operations/useFollowCommand.ts';
import { RequestStateSideEffects } from './RequestStateSideEffects.ts';
import { useTellLate } from './useTellLate.ts';
import { toToastLabels } from '#toasts/toToastLabels.ts';

interface RecalculationTexts {
  success: string;
  failure: string;
  closeFailure: string;
}

const SHOWN_FOR = 3000;
const reload = DMMActions.global.getDmmRequest({ showLoading: true });

/** Sends a change of what is analysed, and leaves the page with the figures that it brings. */
export const useRecalculation = ({ success, failure, closeFailure }: RecalculationTexts) => {
  const dispatch = useDispatch();
  const followCommand = useFollowCommand();
  const isMounted = useIsMounted();
  const { goBack } = useDmmNavigation();
  const { openModalError } = useModalContext();
  const { show } = useToast();
  const tellLate = useTellLate();
  const [status, setStatus] = useState<RequestStateSideEffects>(RequestStateSideEffects.IDLE);

  /** Has the customer told later, on whatever page is open then. */
  const tellLater = (correlationId: string) => {
    dispatch(DMMActions.toasts.addGlobalToastInfo({ correlationId, ...toToastLabels(success, failure) }));
    dispatch(reload);
  };
  const carryOut = async (send: () => Promise<CommandReply>): Promise<CommandEnd> => {
    const { metadata } = await send();
    if (!metadata.success) return 'failed';
    setStatus(RequestStateSideEffects.PENDING);
    const { correlationId } = metadata;
    const end = await followCommand({ correlationId, onSuccess: reload });
    if (end === 'late') tellLater(correlationId);
    return end;
  };
  const recalculate = async (send: () => Promise<CommandReply>): Promise<CommandEnd> => {
    setStatus(RequestStateSideEffects.LOADING);
    const end = await carryOut(send).catch(() => 'failed' as const);
    if (end === 'failed') {
      setStatus(RequestStateSideEffects.ERROR);
      openModalError(failure, closeFailure);
      return end;
    }
    setStatus(RequestStateSideEffects.SUCCESS);
    if (end === 'done') show({ feedbackStatus: ToastStatus.SUCCESS, title: success, dismissTimer: SHOWN_FOR, progressBar: false });
    if (isMounted()) {
      if (end === 'late') tellLate();
      goBack();
    }
    return end;
  };
  return { status, recalculate };
};
