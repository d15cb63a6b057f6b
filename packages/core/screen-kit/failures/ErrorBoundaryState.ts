import type { ErrorTopic } from '#errors/ErrorTopic.ts';

/** What a flow's error boundary holds of a failure. */
export type ErrorBoundaryState = {
  hasError: boolean;
  /** For developers; a recoverable error's own words. */
  errorMessage: string;
  /** A recoverable error's code. */
  name?: string;
  type?: ErrorTopic;
};
