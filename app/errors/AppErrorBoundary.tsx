import { ErrorHub, ErrorTopic, type HubErrorRecord, toErrorRecord } from '@vantor/core/errors';
import { Logger } from '@vantor/core/logging';
import type { ErrorBoundaryState } from '@vantor/core/screen-kit/failures';
import { type ReactNode, useEffect, useState } from 'react';
import { ErrorBoundary } from 'react-error-boundary';

const NO_ERROR: ErrorBoundaryState = { hasError: false, errorMessage: '' };

const toState = (type: ErrorTopic, { name = '', message = '', stack = '' }: HubErrorRecord): ErrorBoundaryState => ({
  hasError: true,
  type,
  name,
  errorMessage: type === ErrorTopic.FATAL ? `${name}\n${message}\n ${stack}` : message,
});

type Props = { children: ReactNode; renderErrorModal: (error: ErrorBoundaryState, close: () => void) => ReactNode };

/** Shows the flow's failures: a fatal one takes the flow down and stays until it is closed. */
export const AppErrorBoundary = ({ children, renderErrorModal }: Props) => {
  const [error, setError] = useState(NO_ERROR);

  useEffect(() => {
    const topics = Object.values(ErrorTopic);
    for (const topic of topics) {
      ErrorHub.listenToChanges(topic).subscribe((record) => {
        if (record) setError((shown) => (shown.type === ErrorTopic.FATAL ? shown : toState(topic, record)));
      });
    }
    return () => topics.forEach((topic) => ErrorHub.removeTopic(topic)); // ends the subscriptions too
  }, []);

  const onDrawingFailed = (failure: unknown) => {
    const record = toErrorRecord(failure);
    setError(toState(ErrorTopic.FATAL, record));
    Logger.logError('Error Boundary', 'Fatal Error on RN', record);
  };

  return (
    <>
      {error.type === ErrorTopic.FATAL ? null : (
        <ErrorBoundary fallback={null} onError={onDrawingFailed}>
          {children}
        </ErrorBoundary>
      )}
      {error.hasError ? renderErrorModal(error, () => setError(NO_ERROR)) : null}
    </>
  );
};
