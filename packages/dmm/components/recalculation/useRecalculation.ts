import { useIsMounted, useModalContext, useToast } from '@vantor/core/screen-kit';
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { type Command, PATIENCE } from '#commands/Command.ts';
import { toToastLabels } from '#commands/toastLabels.ts';
import { useCarryOut } from '#commands/useCarryOut.ts';
import { ToastStatus } from '#constants/ToastStatus.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMActions } from '#state/actions.ts';
import { RequestStateSideEffects } from './RequestStateSideEffects.ts';
import { useTellLate } from './useTellLate.ts';

interface RecalculationTexts {
  success: string;
  failure: string;
  closeFailure: string;
}

const SHOWN_FOR = 3000;

/** Sends a change of what is analysed, and leaves the page with the figures that it brings. */
export const useRecalculation = ({ success, failure, closeFailure }: RecalculationTexts) => {
  const dispatch = useDispatch();
  const carryOut = useCarryOut();
  const isMounted = useIsMounted();
  const { goBack } = useDmmNavigation();
  const { openModalError } = useModalContext();
  const { show } = useToast();
  const tellLate = useTellLate();
  const [status, setStatus] = useState<RequestStateSideEffects>(RequestStateSideEffects.IDLE);

  /** Answers whether the server has taken the change. */
  const recalculate = async (change: Pick<Command, 'send' | 'isMade'>): Promise<boolean> => {
    setStatus(RequestStateSideEffects.LOADING);
    const reload = DMMActions.global.getDmmRequest({ showLoading: true });
    const result = await carryOut({ ...change, concerns: ['dashboard'], onSuccess: reload, patience: PATIENCE });
    if (!('correlationId' in result)) {
      setStatus(RequestStateSideEffects.ERROR);
      openModalError(failure, closeFailure);
      return false;
    }
    const { outcome, correlationId } = result;
    setStatus(RequestStateSideEffects.SUCCESS);
    if (outcome === 'done') show({ feedbackStatus: ToastStatus.SUCCESS, title: success, dismissTimer: SHOWN_FOR, progressBar: false });
    else {
      // On whatever page is open then.
      dispatch(DMMActions.toasts.addGlobalToastInfo({ correlationId, ...toToastLabels(success, failure) }));
      dispatch(reload);
    }
    if (isMounted()) {
      if (outcome !== 'done') tellLate();
      goBack();
    }
    return true;
  };
  return { status, recalculate };
};
