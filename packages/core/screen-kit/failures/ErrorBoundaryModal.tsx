import type { IconForm } from '@component-factory/base';
import { Exclamation } from '@component-factory/icons/aurelle';
import { Lightning } from '@component-factory/icons/solenne';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Environment } from '#config/Environment.ts';
import { withMultiApp } from '#screen-kit/brand/index.ts';
import { CustomModal } from '#screen-kit/modal/index.ts';
import { ErrorBoundaryModalDebug } from './ErrorBoundaryModalDebug.tsx';
import type { ErrorBoundaryState } from './ErrorBoundaryState.ts';

export type FailureProps = {
  error: ErrorBoundaryState;
  modalInfo: { title: string; subtitle: string };
  onClose: () => void;
};

const ErrorBoundaryModalClientBase = ({ error, modalInfo, icon, onClose }: FailureProps & { icon: IconForm }) => {
  const { t } = useTranslation();
  return (
    <CustomModal
      visible={error.hasError}
      icon={icon}
      title={modalInfo.title}
      description={modalInfo.subtitle}
      onCloseRequest={onClose}
      primaryButton={{ label: t('shared.genericError.button'), onPress: onClose }}
    />
  );
};

const ErrorBoundaryModalClientTvq = (props: FailureProps) => <ErrorBoundaryModalClientBase icon={Exclamation.Outline} {...props} />;
const ErrorBoundaryModalClientQx = (props: FailureProps) => <ErrorBoundaryModalClientBase icon={Lightning.Outline} {...props} />;

const ErrorBoundaryModalClient = withMultiApp({ tvq: ErrorBoundaryModalClientTvq, qx: ErrorBoundaryModalClientQx });

type ErrorBoundaryModalProps = Omit<FailureProps, 'onClose'> & {
  /** Clears the error. */
  onCloseModal: () => void;
  /** Where the customer goes then. */
  onCloseFlow: () => void;
};

/** Tells that a flow has failed. Its one button clears the error and then leaves the flow. */
export const ErrorBoundaryModal = ({ onCloseModal, onCloseFlow, ...failure }: ErrorBoundaryModalProps) => {
  const Variant = Environment.RN_DEBUG ? ErrorBoundaryModalDebug : ErrorBoundaryModalClient;
  const closed = useRef<ErrorBoundaryState>(undefined);
  const onClose = () => {
    if (closed.current === failure.error) return; // pressed twice
    closed.current = failure.error;
    onCloseModal();
    onCloseFlow();
  };
  return <Variant {...failure} onClose={onClose} />;
};
