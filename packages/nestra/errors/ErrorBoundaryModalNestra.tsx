import { NativeBridgeModals, NativeBridgeNavigation } from '@vantor/core/bridges';
import { ErrorTopic } from '@vantor/core/errors';
import { ErrorBoundaryModal, type ErrorBoundaryState } from '@vantor/core/screen-kit/failures';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { AuthErrors } from '#service/AuthErrors.ts';

type ErrorBoundaryModalNestraProps = {
  error: ErrorBoundaryState;
  /** Clears the error. */
  onCloseModal: () => void;
};

const leaveFlow = () => {
  NativeBridgeNavigation.goToAccountsTab().catch(() => undefined); // told on the console already
};

/** Lets the host tell an error in its own modal, once for each error; a call that fails counts as closed. */
const useHostModal = (error: ErrorBoundaryState, isForHost: boolean, onClose: () => void) => {
  const { t } = useTranslation();
  const close = useEffectEvent(onClose);
  const show = useEffectEvent(() => NativeBridgeModals.showModalWithMessageString(error.errorMessage || t('nestra.genericError.subTitle')));
  useEffect(() => {
    if (!isForHost) return undefined;
    let isLatest = true;
    const closeIfLatest = () => {
      if (isLatest) close();
    };
    show().then(closeIfLatest, closeIfLatest);
    return () => {
      isLatest = false;
    };
  }, [error, isForHost]);
};

/** Tells the savings flow's failures. A fatal one ends the flow; after a lost operation the customer starts again. */
export const ErrorBoundaryModalNestra = ({ error, onCloseModal }: ErrorBoundaryModalNestraProps) => {
  const { t } = useTranslation();
  const { goToDashboard } = useNestraNavigation();
  const isRecoverable = error.type === ErrorTopic.ERROR;
  const isProcessLost = isRecoverable && error.name === AuthErrors.NoProcessInCache;
  const isForHost = isRecoverable && !isProcessLost;

  useEffect(() => NestraFirebaseActionEventsCreators.error.genericError(), []);
  useHostModal(error, isForHost, onCloseModal);
  if (isForHost) return null;

  const modalInfo = isProcessLost
    ? { title: t('nestra.errorMessage.noProcessInCache.title'), subtitle: t('nestra.errorMessage.noProcessInCache.subtitle') }
    : { title: t('nestra.genericError.title'), subtitle: t('nestra.genericError.subTitle') };
  return (
    <ErrorBoundaryModal
      error={error}
      modalInfo={modalInfo}
      onCloseModal={onCloseModal}
      onCloseFlow={isProcessLost ? goToDashboard : leaveFlow}
    />
  );
};
