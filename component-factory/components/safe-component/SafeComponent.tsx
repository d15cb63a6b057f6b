import { Logger } from '@component-factory/base';
import { type ErrorInfo, type ReactNode, useState } from 'react';
import { ErrorBoundary } from 'react-error-boundary';

type SafeComponentProps = {
  children?: ReactNode;
  /** The error information follows just after the error. */
  fallbackComponent: (error: unknown, errorInfo?: ErrorInfo) => ReactNode;
};

/** Draws the fallback once its content has failed to draw. */
export const SafeComponent = ({ children, fallbackComponent }: SafeComponentProps) => {
  const [errorInfo, setErrorInfo] = useState<ErrorInfo>();
  const keep = (error: unknown, info: ErrorInfo) => {
    Logger.log(error instanceof Error ? error.message : String(error), info.componentStack);
    setErrorInfo(info);
  };
  return (
    <ErrorBoundary onError={keep} fallbackRender={({ error }) => fallbackComponent(error, errorInfo)}>
      {children}
    </ErrorBoundary>
  );
};
