import { useHandler } from '@component-factory/base';
import { ConfirmationOperation, useOperationStatus } from '@vantor/core/screen-kit';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import type { Refusal } from '#service/ChangeOutcome.ts';
import { tellRefusal } from '#service/tellRefusal.ts';
import { type Change, useChange } from './useChange.ts';
import { useClosingCheck } from './useClosingCheck.ts';

/** The customer looks up on the dashboard what may have been done, unless told. */
type Commitment<Data> = Omit<Change<Data>, 'lookUp' | 'onRefused'> & Partial<Pick<Change<Data>, 'lookUp'>>;

/** Makes the changes of a page whose button tells how far they are. */
export const useCommit = () => {
  const { operationStatus: status, setOperationStatus } = useOperationStatus();
  const { goToDashboard } = useNestraNavigation();
  const { make, isHeld } = useChange();
  const checkClosing = useClosingCheck();

  const commit = useHandler(async <Data>(commitment: Commitment<Data>): Promise<void> => {
    if (status === ConfirmationOperation.done) return;
    const onRefused = (refusal: Refusal) => {
      tellRefusal(refusal);
      void checkClosing();
    };
    const result = await make({ ...commitment, lookUp: commitment.lookUp ?? goToDashboard, onRefused });
    if (result?.outcome === 'done') setOperationStatus(ConfirmationOperation.done);
  });
  const operationStatus = status ?? (isHeld ? ConfirmationOperation.loading : undefined);
  return { commit, operationStatus, isRunning: operationStatus === ConfirmationOperation.loading };
};
