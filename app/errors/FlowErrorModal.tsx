import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { ErrorTopic } from '@vantor/core/errors';
import { ErrorBoundaryModal, type ErrorBoundaryState } from '@vantor/core/screen-kit/failures';
import { useTranslation } from 'react-i18next';
import { findWholeFlow } from '../flows/findWholeFlow.ts';

type FlowErrorModalProps = {
  flow?: string;
  error: ErrorBoundaryState;
  /** Clears the error. */
  onCloseModal: () => void;
};

const goToAccounts = () => {
  NativeBridgeNavigation.goToAccountsTab().catch(() => undefined); // told on the console already
};

/** Tells a flow's failure. After a fatal one the customer leaves the module; after another one the flow goes on. */
export const FlowErrorModal = ({ flow, error, onCloseModal }: FlowErrorModalProps) => {
  const { t } = useTranslation();
  const { ErrorModal, leave = goToAccounts } = findWholeFlow(flow) ?? {};
  if (ErrorModal) return <ErrorModal error={error} onCloseModal={onCloseModal} />;
  return (
    <ErrorBoundaryModal
      error={error}
      modalInfo={{ title: t('shared.genericError.title'), subtitle: t('shared.genericError.subTitle') }}
      onCloseModal={onCloseModal}
      onCloseFlow={() => {
        if (error.type !== ErrorTopic.ERROR) leave();
      }}
    />
  );
};
