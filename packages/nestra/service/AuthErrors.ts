/** Failures of an operation or of its authentication, after which the flow goes on. */
export const AuthErrors = {
  ExecutionFailed: 'ExecutionFailed',
  ExecutionError: 'ExecutionError',
  AuthenticationCodeInvalid: 'AuthenticationCodeInvalid',
  AuthenticationCodeExpired: 'AuthenticationCodeExpired',
  InvalidCredentialNoRetry: 'InvalidCredentialNoRetry',
  MiddlewareError: 'MiddlewareError',
  ZVLMiddlewareException: 'ZVLMiddlewareException',
  /** The service no longer holds the operation that the customer was working on. */
  NoProcessInCache: 'NoProcessInCache',
} as const;
export type AuthErrors = (typeof AuthErrors)[keyof typeof AuthErrors];
