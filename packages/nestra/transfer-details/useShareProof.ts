import type { RawId } from '@vantor/core/answers';
import { describeFailure } from '@vantor/core/effects';
import { sharePdfFile } from '@vantor/core/phone';
import { useIsMounted } from '@vantor/core/screen-kit';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { NestraService } from '#service/NestraService.ts';

/** Hands the bank's proof of a transfer to another application, unless the customer has left by then. */
export const useShareProof = (transactionId?: RawId, title?: string) => {
  const { t } = useTranslation();
  const accountId = useSelectedAccountId();
  const isMounted = useIsMounted();
  const [status, setStatus] = useState<'loading' | 'failed'>();
  const share = async () => {
    setStatus('loading');
    try {
      const { base64Document } = await NestraService.sendTransferProof({ accountId, transactionId });
      if (!isMounted()) return;
      if (!base64Document) throw new Error('There is no document');
      await sharePdfFile(title ?? t('nestra.manageGoal.transferDetails.transferProof'), base64Document);
      setStatus(undefined);
    } catch (error) {
      console.log('Error loading the proof of a transfer', describeFailure(error));
      setStatus('failed');
    }
  };
  return { share, isLoading: status === 'loading', hasFailed: status === 'failed' };
};
