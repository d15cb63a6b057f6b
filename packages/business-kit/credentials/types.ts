import type { SimpleCredentialType } from './SimpleCredentialType.ts';

/** What the customer has answered so far, and what they were asked. */
export type AuthenticationStatus = {
  Sms: { userAnswer?: string; phoneNumber?: string; secondsLeftToEnableResend: number; detailRequested?: boolean };
  /** The answer has one character for each position. */
  MultiChannelPositions: { userAnswer?: string; multiChannelPositions?: string[]; detailRequested?: boolean };
} & Partial<Record<'Bio' | 'BioFaceId' | 'BioTouchId', { result: true; biometricGuid: string }>>;

export type Confirmation = { credentialType: SimpleCredentialType; result: AuthenticationStatus };
export type AuthenticationDetail = { phoneNumber?: string; multiChannelPositions?: string[] };
export type BioAuthResult = { status?: string; biometricGuid?: string };
export type AuthRequestError = { code?: string; errorMessage?: string };

/** What the flow does whose operation is confirmed. A request fails with the list of the service's errors, or with one that says more. */
export type AuthenticationCallbacks = {
  /** The code of a simple, multiple or fallback credential type. */
  onGetAuthenticationType: () => Promise<{ authenticationType?: string }>;
  /** Where a code was sent, or which positions are asked for. For an SMS it has a new one sent. */
  onGetAuthenticationDetail: (credentialType: SimpleCredentialType) => Promise<AuthenticationDetail>;
  /** Runs the operation; false lets the customer try again. Without either, nobody knows the outcome, and it can't be confirmed again. */
  onValidate: (confirmation: Confirmation) => Promise<boolean | undefined>;
  onBioAuthRequest?: () => Promise<BioAuthResult>;
  /** Told the phone number, or the positions in one text, when they are known. */
  onLabelToDisplayChange?: (label: string) => void;
  /** The customer goes on after an error. */
  onCloseErrorModal?: (error: AuthRequestError) => void;
  /** Shows the error in place of the block's own modal. */
  onShowCustomModalError?: (error: AuthRequestError, continueAfterError: () => void) => void;
};
