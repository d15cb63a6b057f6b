/** The codes of the authentication services' errors. */
export const AuthErrorType = {
  ExecutionFailed: 'ExecutionFailed',
  ExecutionError: 'ExecutionError',
  AuthenticationCodeInvalid: 'AuthenticationCodeInvalid',
  AuthenticationCodeExpired: 'AuthenticationCodeExpired',
  InvalidCredentialNoRetry: 'InvalidCredentialNoRetry',
  MiddlewareError: 'MiddlewareError',
  NoProcessInCache: 'NoProcessInCache',
} as const;
/**
 * Shares the object's name, so one import gives both the values and their union; a code added
 * above joins the type by itself.
 */
export type AuthErrorType = (typeof AuthErrorType)[keyof typeof AuthErrorType];
