export const ErrorTopic = {
  /** The flow goes on. */
  ERROR: 'error',
  /** The flow ends. */
  FATAL: 'fatal',
} as const;
export type ErrorTopic = (typeof ErrorTopic)[keyof typeof ErrorTopic];
