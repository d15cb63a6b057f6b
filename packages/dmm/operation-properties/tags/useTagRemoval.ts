import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ToastStatus } from '#constants/ToastStatus.ts';
import { useRetryToast } from '#toasts/useRetryToast.ts';
import { useRemoveTag } from '#transactions/tags/useRemoveTag.ts';

/** Takes tags off a transaction, and tells when that fails. Only the first failure offers to try again. */
export const useTagRemoval = (transactionId: string) => {
  const { t } = useTranslation();
  const { showToast } = useRetryToast();
  const hasFailed = useRef(false);

  const tellFailure = (tagId: string) => {
    const label = t('DMM.tags.toasts.removedTagErrorToast');
    showToast({ feedbackStatus: ToastStatus.ERROR, label, showButton: !hasFailed.current, onRetry: () => removeTag(tagId) });
    hasFailed.current = true;
  };
  const { removeTag, leavingTagIds } = useRemoveTag(transactionId, tellFailure);
  return { removeTag, leavingTagIds };
};
