import { useHandler } from '@component-factory/base';
import { useIsMounted } from '@vantor/core/screen-kit';
import { useRef, useState } from 'react';
import { useTellLate } from '#components/recalculation/useTellLate.ts';
import { ToastStatus } from '#constants/ToastStatus.ts';
import { useRetryToast } from '#toasts/useRetryToast.ts';
import type { Command } from './Command.ts';
import { useCarryOut } from './useCarryOut.ts';

interface PageCommand extends Command {
  /** Tells that the service didn't take the command, and offers to send it again. */
  failure: string;
  /** Where the page itself can send it again, the toast doesn't offer to. */
  canRetry?: boolean;
  /** Told as well once the second try has been refused; there is no third. */
  tryLater?: string;
  /** Once the service has taken the command, or may have; `isInFront` is false when the customer has left the page. */
  onAccepted?: (isInFront: boolean, correlationId: string) => void;
  onRefused?: () => void;
}

/** Sends a page's changes one at a time. A refused one can be sent again from its toast, as long as no other is on its way. */
export const useCommand = () => {
  const carryOut = useCarryOut();
  const { showToast } = useRetryToast();
  const tellLate = useTellLate();
  const isMounted = useIsMounted();
  const isBusy = useRef(false);
  const tries = useRef(0);
  const [isRunning, setIsRunning] = useState(false);

  const run = useHandler(async (command: PageCommand, isRetry = false): Promise<void> => {
    if (isBusy.current) return;
    isBusy.current = true;
    tries.current += 1;
    const thisTry = tries.current;
    setIsRunning(true);
    const { failure, canRetry = true, tryLater, onAccepted, onRefused } = command;
    const result = await carryOut(command);
    isBusy.current = false;
    setIsRunning(false);
    if (result.outcome === 'late') tellLate();
    if ('correlationId' in result) {
      onAccepted?.(isMounted(), result.correlationId);
      return;
    }
    onRefused?.();
    // The toast can outlive its page's next try.
    const onRetry = () => thisTry === tries.current && void run(command, true);
    showToast({
      feedbackStatus: ToastStatus.ERROR,
      label: failure,
      bottomLabel: isRetry ? tryLater : undefined,
      showButton: canRetry && !isRetry && isMounted(),
      onRetry,
    });
  });
  return { run, isRunning };
};
