import { useHandler } from '@component-factory/base';
import { useOperationLock } from '@vantor/core/navigation';
import { ConfirmationOperation, useIsMounted, useModalContext, useOperationStatus } from '@vantor/core/screen-kit';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import type { CommandOutcome, Refusal } from '#service/CommandOutcome.ts';
import { tellRefusal } from '#service/tellRefusal.ts';

interface Commitment<Data> {
  send: () => Promise<CommandOutcome<Data>>;
  /** What the customer still waits for once the change is made, such as reading the vault again. It must not fail. */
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
  const { t } = useTranslation();
  const { hold, release } = useOperationLock();
  const { operationStatus, setOperationStatus } = useOperationStatus();
  const { openInfoModal } = useModalContext();
  const { goToDashboard } = useNestraNavigation();
  const isMounted = useIsMounted();
  const isBusy = useRef(false);

  const end = (then?: () => void) => {
    isBusy.current = false;
    release(then);
  };
  const commit = useHandler(async <Data>(commitment: Commitment<Data>): Promise<void> => {
    const { send, settle, leave, onRefused = tellRefusal, lookUp = goToDashboard } = commitment;
    if (isBusy.current) return;
    isBusy.current = true;
    hold();
    setOperationStatus(ConfirmationOperation.loading);
    const result = await send();
    if (!isMounted()) return;
    if (result.outcome === 'done') {
      setOperationStatus(ConfirmationOperation.done);
      await settle?.(result.data);
      return end(() => leave(result.data));
    }
    setOperationStatus(undefined);
    if (result.outcome === 'refused') return end(() => onRefused(result.error));
    const texts = { title: t('nestra.unknownOutcome.title'), description: t('nestra.unknownOutcome.description') };
    end(() => openInfoModal({ ...texts, primaryButton: { label: t('nestra.unknownOutcome.button'), onPress: lookUp } }));
  });
  return { commit, operationStatus, isRunning: operationStatus === ConfirmationOperation.loading };
};
