import { isRecord } from '#utilities/isRecord.ts';

/** One error that a service told. */
export interface ServiceError {
  code?: string;
  message?: string;
  /** Words for the customer. */
  errorMessage?: string;
}

/** The code of a call that was refused for its token. A new one is asked for with each call. */
export const SESSION_ENDED = 'SessionEnded';

/** Why a call got no answer of the service's own. */
export interface FailureDescription {
  name?: string;
  message?: string;
  stack?: string;
  config?: { url: string; method: string };
}

export type ServiceErrors = ServiceError[] | FailureDescription;

/** Nothing of the request goes along but its address and method. */
export class TransportFailure extends Error {
  override readonly name = 'TransportFailure';
  readonly errors: ServiceErrors;

  constructor(message: string, config: { url: string; method: string }, errors?: ServiceError[]) {
    super(message);
    this.errors = errors ?? { name: this.name, message, stack: this.stack, config };
  }
}

const toText = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : undefined);

const toServiceError = (value: unknown): ServiceError => {
  const { code, message, errorMessage } = isRecord(value) ? value : {};
  return { code: toText(code), message: toText(message), errorMessage: toText(errorMessage) };
};

/** The errors in a service's answer, if it holds any. */
export const readServiceErrors = (answer: unknown): ServiceError[] | undefined =>
  isRecord(answer) && Array.isArray(answer.errors) && answer.errors.length > 0 ? answer.errors.map(toServiceError) : undefined;
