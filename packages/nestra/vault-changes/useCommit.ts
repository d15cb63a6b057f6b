import { useHandler } from '@component-factory/base';
import { useOperationLock } from '@vantor/core/navigation';
import { ConfirmationOperation, useIsMounted, useOperationStatus } from '@vantor/core/screen-kit';
import { attemptAsync } from 'es-toolkit';
import { useRef } from 'react';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import type { CommandOutcome, Refusal } from '#service/CommandOutcome.ts';
import { tellRefusal } from '#service/tellRefusal.ts';
import { useUnknownOutcome } from './useUnknownOutcome.ts';

interface Commitment<Data> {
  send: () => Promise<CommandOutcome<Data>>;
  /** What the customer still waits for once the change is made, such as reading the vault again. Its failure stops nobody. */
  settle?: (data: Data) => Promise<unknown> | void;
  /** The way on, to another page. */
  leave: (data: Data) => void;
  /** In place of telling the service's words. */
  onRefused?: (error: Refusal) => void;
  /** Where the customer sees whether the change was made; the dashboard unless told. */
  lookUp?: () => void;
}

/** Makes a page's changes, one at a time. While one runs the page can't be left, and what follows happens on no other page. */
export const useCommit = () => {
  const { isHeld, hold, release } = useOperationLock();
  const { operationStatus: status, setOperationStatus } = useOperationStatus();
  const { tellUnknown, remind } = useUnknownOutcome();
  const { goToDashboard } = useNestraNavigation();
  const isMounted = useIsMounted();
  const isBusy = useRef(false);

  const end = (then: () => void) =>
    release(() => {
      isBusy.current = false;
      then();
    });
  const commit = useHandler(async <Data>(commitment: Commitment<Data>): Promise<void> => {
    const { send, settle, leave, onRefused = tellRefusal, lookUp = goToDashboard } = commitment;
    if (isBusy.current || status === ConfirmationOperation.done || remind()) return;
    isBusy.current = true;
    hold();
    setOperationStatus(ConfirmationOperation.loading);
    const result = await send().catch((): CommandOutcome<Data> => ({ outcome: 'unknown' }));
    if (!isMounted()) return;
    if (result.outcome === 'done') {
      setOperationStatus(ConfirmationOperation.done);
      await attemptAsync(async () => settle?.(result.data));
      return end(() => leave(result.data));
    }
    setOperationStatus(undefined);
    if (result.outcome === 'refused') return end(() => onRefused(result.error));
    end(() => tellUnknown({ lookUp }));
  });
  const operationStatus = status ?? (isHeld ? ConfirmationOperation.loading : undefined);
  return { commit, operationStatus, isRunning: operationStatus === ConfirmationOperation.loading };
};
