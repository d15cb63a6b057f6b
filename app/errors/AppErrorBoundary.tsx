import { ErrorHub, ErrorTopic, type HubErrorRecord, toErrorRecord } from '@vantor/core/errors';
import { Logger } from '@vantor/core/logging';
import type { ErrorBoundaryState } from '@vantor/core/screen-kit/failures';
import { type ReactNode, useEffect, useState } from 'react';
import { ErrorBoundary } from 'react-error-boundary';
import { filter, take } from 'rxjs';

const NO_ERROR: ErrorBoundaryState = { hasError: false, errorMessage: '' };

const fatalState = ({ name, message, stack }: HubErrorRecord): ErrorBoundaryState => ({
  hasError: true,
  type: ErrorTopic.FATAL,
  errorMessage: `${name}\n${message}\n ${stack}`,
});

type Props = { children: ReactNode; renderErrorModal: (error: ErrorBoundaryState, close: () => void) => ReactNode };

/** Shows the flow's failures: a fatal one takes the flow down and stays until it is closed. */
export const AppErrorBoundary = ({ children, renderErrorModal }: Props) => {
  const [error, setError] = useState(NO_ERROR);

  useEffect(() => {
    const isPosted = (record?: HubErrorRecord) => record !== undefined;
    const fatal = ErrorHub.listenToChanges(ErrorTopic.FATAL)
      .pipe(filter(isPosted), take(1))
      .subscribe((record) => setError(fatalState(record ?? {})));
    const recoverable = ErrorHub.listenToChanges(ErrorTopic.ERROR)
      .pipe(filter(isPosted))
      .subscribe((record) =>
        setError((shown) =>
          shown.type === ErrorTopic.FATAL
            ? shown
            : { hasError: true, type: ErrorTopic.ERROR, errorMessage: record?.message ?? '', name: record?.name },
        ),
      );
    return () => {
      fatal.unsubscribe();
      recoverable.unsubscribe();
      ErrorHub.removeTopic(ErrorTopic.FATAL);
      ErrorHub.removeTopic(ErrorTopic.ERROR);
    };
  }, []);

  const onDrawingFailed = (failure: unknown) => {
    const record = toErrorRecord(failure);
    setError(fatalState(record));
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
