import type { AuthenticationStatus, AuthRequestError } from '#credentials/types.ts';
import type { OperationStatus } from '#credentials/OperationStatus.ts';
import type { SimpleCredentialType } from '#credentials/SimpleCredentialType.ts';

/** What the customer can't answer without: the type itself, or what belongs to it. */
export type Need = 'authenticationType' | SimpleCredentialType;

export type SecurityState = {
  operationStatus: OperationStatus;
  /** What the customer is answering; nothing until the service has said what it wants. */
  currentCredentialType?: SimpleCredentialType;
  /** What the customer may switch between. */
  availableCredentialTypes?: readonly SimpleCredentialType[];
  /** Takes the place of biometrics that can't be used. */
  fallbackAuthenticationType?: string;
  /** The last error, until the customer goes on. */
  requestError?: AuthRequestError;
  /** What is being asked for. */
  pending: readonly Need[];
  /** A request has failed so often that it waits for the customer to ask again. */
  isStuck: boolean;
  authenticationStatus: AuthenticationStatus;
};
