export { AuthenticatorBioResult } from './AuthenticatorBioResult.ts';
export { AuthenticatorBioType } from './AuthenticatorBioType.ts';
export { AuthErrorType } from './AuthErrorType.ts';
export { FallbackCredentialType } from './FallbackCredentialType.ts';
export { MultipleCredentialType } from './MultipleCredentialType.ts';
export { OperationStatus } from './OperationStatus.ts';
export { SimpleCredentialType } from './SimpleCredentialType.ts';
export type {
  AuthenticationCallbacks,
  AuthenticationDetail,
  AuthenticationStatus,
  AuthRequestError,
  BioAuthResult,
  Confirmation,
} from './types.ts';
