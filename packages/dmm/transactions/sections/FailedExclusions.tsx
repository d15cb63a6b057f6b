import { createSelector } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector, useStore } from 'react-redux';
import { RequestState } from '#constants/RequestState.ts';
import { ToastStatus } from '#constants/ToastStatus.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getTransactionById } from '#state/transactions/selectors.ts';
import { useRetryToast } from '#toasts/useRetryToast.ts';

const selectFailed = createSelector([getTransactionById], (transactions) =>
  Object.values(transactions).filter(({ updatedExcludedRequestStatus }) => updatedExcludedRequestStatus === RequestState.ERROR),
);

/** Tells once that the service has refused to exclude transactions, or to include them. */
export const FailedExclusions = () => {
  const { t } = useTranslation();
  const store = useStore<DmmRootState>();
  const { showToast } = useRetryToast();
  const hasFailed = useSelector((state: DmmRootState) => selectFailed(state).length > 0);

  const tell = useEffectEvent(() => {
    // Another list may have told it already.
    const failed = selectFailed(store.getState());
    if (failed.length === 0) return;
    const change = failed.some(({ excludedFromAnalysis }) => !excludedFromAnalysis) ? 'excludeError' : 'includeError';
    const label = t(`DMM.transactionsSections.toast.${change}${failed.length > 1 ? 'Plural' : ''}`);
    showToast({ feedbackStatus: ToastStatus.ERROR, showButton: false, label });
    failed.forEach(({ id }) => store.dispatch(DMMActions.transactions.clearTransactionExcludeError(id)));
  });
  useEffect(() => {
    if (hasFailed) tell();
  }, [hasFailed]);
  return null;
};
