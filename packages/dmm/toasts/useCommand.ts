import { useHandler } from '@component-factory/base';
import { describeFailure } from '@vantor/core/effects';
import { useIsMounted } from '@vantor/core/screen-kit';
import { useRef, useState } from 'react';
import { ToastStatus } from '#constants/ToastStatus.ts';
import type { CommandReply } from '#service/replies/operations.ts';
import { type Aftermath, useStartCommand } from '#state/pending-operations/useStartCommand.ts';
import { useRetryToast } from './useRetryToast.ts';

interface CommandOptions extends Aftermath {
  /** Tells that the service didn't take the command, and offers to send it again. */
  failure: string;
  /** Once the service has taken the command; `isInFront` is false when the customer has left the page. */
  onAccepted?: (isInFront: boolean) => void;
  onRefused?: () => void;
}

/** Sends a page's changes one at a time. A refused one can be sent again from its toast, as long as no other is on its way. */
export const useCommand = () => {
  const startCommand = useStartCommand();
  const { showToast } = useRetryToast();
  const isMounted = useIsMounted();
  const isBusy = useRef(false);
  const [isRunning, setIsRunning] = useState(false);

  const run = useHandler(async (send: () => Promise<CommandReply>, options: CommandOptions): Promise<void> => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsRunning(true);
    const { failure, onAccepted, onRefused, ...aftermath } = options;
    try {
      await startCommand(send, aftermath);
      onAccepted?.(isMounted());
    } catch (error) {
      console.log('A change failed: ', describeFailure(error));
      onRefused?.();
      const onRetry = () => void run(send, options);
      showToast({ feedbackStatus: ToastStatus.ERROR, label: failure, showButton: isMounted(), onRetry });
    } finally {
      isBusy.current = false;
      setIsRunning(false);
    }
  });
  return { run, isRunning };
};
