import type { ErrorTopic } from '#errors/ErrorTopic.ts';

/** What a flow's error boundary holds of a failure. */
export type ErrorBoundaryState = {
  hasError: boolean;
  /** For developers; a recoverable error's own words. */
  errorMessage: string;
  /** For a recoverable error its code. */
  name?: string;
  type?: ErrorTopic;
};
