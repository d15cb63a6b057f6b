import { AuthErrorType, type AuthRequestError } from '@vantor/business-kit/credentials';
import { type ServiceError, SESSION_ENDED } from '@vantor/core/api';
import { getRefusal } from '@vantor/core/errors';
import type { TFunction } from 'i18next';
import type { TransactionStatus } from '#enums/TransactionStatus.ts';
import { isForCustomers } from './AuthErrors.ts';

/** Why the service hasn't made a change. Thrown in an authentication's `onValidate`, it is told there. */
export class Refusal extends Error implements AuthRequestError {
  override readonly name = 'Refusal';
  readonly code?: string;
  /** The service's own words; without them there is no reason given. */
  readonly errorMessage?: string;

  constructor({ code, message, errorMessage = isForCustomers(code) ? message : undefined }: ServiceError) {
    super(errorMessage);
    this.code = code;
    this.errorMessage = errorMessage;
  }
}

/** The code of a change that never left the phone. */
const NOT_SENT = 'NotSent';

const toWords = (code: string | undefined, t: TFunction): string | undefined => {
  if (code === SESSION_ENDED) return `${t('nestra.errorMessage.noProcessInCache.title')}. ${t('nestra.lateOutcome.unchanged')}`;
  if (code === NOT_SENT) return t('nestra.lateOutcome.unchanged');
  if (code === AuthErrorType.AuthenticationCodeInvalid) return t('shared.security.smsError');
  if (code === AuthErrorType.AuthenticationCodeExpired) return t('nestra.errorMessage.codeExpired');
  return undefined;
};

/** A refusal as the customer is told it, also where the service itself says nothing. */
export const toTold = ({ code, errorMessage }: Refusal, t: TFunction): Refusal =>
  new Refusal({ code, errorMessage: (code !== SESSION_ENDED && errorMessage) || toWords(code, t) });

/** How a change ended. An unknown one may have been made: it isn't offered again before the customer has seen what became of it. */
export type ChangeOutcome<Data> = ({ outcome: 'done'; data: Data } | { outcome: 'refused'; error: Refusal } | { outcome: 'unknown' }) & {
  /** For the page that has told it. If that closes before, the next screen does. */
  onTold?: () => void;
};

export const createNotSent = (): ChangeOutcome<never> => ({ outcome: 'refused', error: new Refusal({ code: NOT_SENT }) });

/** `success` is missing where an answer leaves it open. */
export interface OutcomeFields {
  success?: boolean;
  status?: TransactionStatus;
}

const CODES: Partial<Record<TransactionStatus, AuthErrorType>> = {
  CODEAUTHEXPIRE: AuthErrorType.AuthenticationCodeExpired,
  CODEAUTHINVALID: AuthErrorType.AuthenticationCodeInvalid,
  INVALIDCREDENTIALNORETRY: AuthErrorType.InvalidCredentialNoRetry,
};

/** Only a service that says so has refused: a call without an answer may have done its work. */
export const toOutcome = async <Data extends OutcomeFields>(reply: Promise<Data>): Promise<ChangeOutcome<Data>> => {
  try {
    const data = await reply;
    if (data.success) return { outcome: 'done', data };
    if (data.success === false) return { outcome: 'refused', error: new Refusal({ code: data.status && CODES[data.status] }) };
  } catch (failure) {
    const error = getRefusal(failure);
    if (error) return { outcome: 'refused', error: new Refusal(error) };
  }
  return { outcome: 'unknown' };
};

/** What was ready and is gone may be done: by another session, or by a first try of the network's whose answer was lost. */
export const doubtGone = <Data>(result: ChangeOutcome<Data>): ChangeOutcome<Data> => {
  const isGone = result.outcome === 'refused' && result.error.code === AuthErrorType.NoProcessInCache;
  return isGone ? { outcome: 'unknown', onTold: result.onTold } : result;
};
