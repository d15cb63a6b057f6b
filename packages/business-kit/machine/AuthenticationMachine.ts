import { clamp, without } from 'es-toolkit';
import { AuthenticatorBioResult } from '#credentials/AuthenticatorBioResult.ts';
import { AuthenticatorBioType } from '#credentials/AuthenticatorBioType.ts';
import { AuthErrorType } from '#credentials/AuthErrorType.ts';
import { OperationStatus } from '#credentials/OperationStatus.ts';
import type { SimpleCredentialType } from '#credentials/SimpleCredentialType.ts';
import type { AuthenticationCallbacks, AuthenticationStatus, AuthRequestError } from '#credentials/types.ts';
import {
  type BioCredentialType,
  isBiometric,
  isTyped,
  resolveCredentialTypes,
  splitFallback,
  type TypedCredentialType,
} from './credentialTypes.ts';
import type { Need, SecurityState } from './SecurityState.ts';
import { toRequestError } from './toRequestError.ts';

export type AuthenticationOptions = AuthenticationCallbacks & {
  /** Seconds until the customer may have another SMS sent. */
  secondsToResendMessage: number;
  /** Holds the machine back while it is true. */
  readyToStartAuth: boolean;
  availableBioAuthType?: AuthenticatorBioType;
  /** Each code takes the place of the one before: who comes back to the other way to authenticate needs a new one. */
  hasOneCode?: boolean;
};

/** `{}` is an error that nothing is known of. */
type Outcome = Promise<AuthRequestError | undefined>;

/** How often a thing is asked for without the customer's doing. */
const TRIES = 2;
const SECOND = 1000;

/** Leads a customer through the authentication of one operation. */
export class AuthenticationMachine {
  readonly #options: () => AuthenticationOptions;
  readonly #listeners = new Set<() => void>();
  readonly #tries = new Map<Need, number>();
  #state: SecurityState;
  #resendAt = 0;
  #hasEnded = false;
  /** The latest check of face or finger: only its answer counts. */
  #bioCheck?: symbol;
  /** The latest request for a code. */
  #codeRequest?: symbol;

  constructor(options: () => AuthenticationOptions) {
    this.#options = options;
    this.#state = {
      operationStatus: OperationStatus.Pending,
      pending: [],
      isStuck: false,
      authenticationStatus: { Sms: { secondsLeftToEnableResend: options().secondsToResendMessage - 1 }, MultiChannelPositions: {} },
    };
  }

  readonly getState = (): SecurityState => this.#state;

  readonly subscribe = (listener: () => void): (() => void) => {
    this.#listeners.add(listener);
    return () => void this.#listeners.delete(listener);
  };

  /** Nothing is asked, sent or told from now on, and no answer is heard. */
  readonly end = (): void => {
    this.#hasEnded = true;
    this.dropBioCheck();
  };

  /** The customer has turned away: a check of face or finger that still runs confirms nothing. */
  readonly dropBioCheck = (): void => {
    this.#bioCheck = undefined;
  };

  /** The same block is there again. */
  readonly resume = (): void => {
    this.#hasEnded = false;
  };

  /** Asks for what the customer needs next, if anything. */
  readonly proceed = (): void => {
    const need = this.#findNeed();
    if (!need || this.#state.pending.includes(need)) return;
    const tries = this.#tries.get(need) ?? 0;
    this.#tries.set(need, tries + 1);
    if (tries < TRIES) void this.#ask(need);
    else this.#change({ isStuck: true });
  };

  /** The customer wants what couldn't be had before. */
  readonly askAgain = (): void => {
    const need = this.#findNeed();
    if (need) void this.#ask(need);
  };

  readonly resendSms = (): void => {
    if (!this.#isTaken()) void this.#ask('Sms');
  };

  readonly updateSmsUserAnswer = (userAnswer: string): void => this.#note('Sms', { userAnswer });
  readonly updateMultiChannelUserAnswer = (userAnswer: string): void => this.#note('MultiChannelPositions', { userAnswer });

  readonly switchAuthType = (currentCredentialType: SimpleCredentialType): void => {
    if (this.#isTaken()) return;
    this.#change({ currentCredentialType, isStuck: false });
    this.proceed();
  };

  /**
   * Has the operation run: once, however often it is called, and after an error only once that is read: a refused code isn't sent again.
   * Only a check of face or finger begins anew: it may never have answered.
   */
  readonly validateAuthentication = async (): Promise<void> => {
    const { currentCredentialType: type, requestError } = this.#state;
    if (!type || requestError || this.#isTaken()) return;
    const error = await this.#confirm(type).catch(toRequestError);
    if (error) this.#fail(error);
  };

  readonly continueAfterError = (): void => {
    const { requestError, currentCredentialType: type } = this.#state;
    if (!requestError || this.#hasEnded) return;
    this.#change({ requestError: undefined });
    if (requestError.code === AuthErrorType.AuthenticationCodeInvalid && isTyped(type)) this.#note(type, { userAnswer: undefined });
    if (requestError.code === AuthErrorType.AuthenticationCodeExpired) this.#renewChallenge(type);
    this.#options().onCloseErrorModal?.(requestError);
    this.proceed();
  };

  /** The waiting time for another SMS runs by the clock: the module sleeps while the customer reads the message elsewhere. */
  readonly countDown = (): void => {
    const left = Math.round((this.#resendAt - Date.now()) / SECOND);
    this.#note('Sms', { secondsLeftToEnableResend: clamp(left, 0, this.#state.authenticationStatus.Sms.secondsLeftToEnableResend) });
  };

  #change(changes: Partial<SecurityState>): void {
    this.#state = { ...this.#state, ...changes };
    for (const listener of this.#listeners) listener();
  }

  #note<Type extends keyof AuthenticationStatus>(type: Type, changes: Partial<AuthenticationStatus[Type]>): void {
    const { authenticationStatus } = this.#state;
    this.#change({ authenticationStatus: { ...authenticationStatus, [type]: { ...authenticationStatus[type], ...changes } } });
  }

  /** An answer that comes after the end reaches nobody. */
  async #hear<Answer>(answer: Promise<Answer>): Promise<Answer> {
    try {
      const heard = await answer;
      if (!this.#hasEnded) return heard;
    } catch (error) {
      if (!this.#hasEnded) throw error;
    }
    return new Promise(() => {});
  }

  #isTaken(): boolean {
    return this.#hasEnded || this.#state.operationStatus !== OperationStatus.Pending;
  }

  /** Other positions are asked for at once; another SMS is the customer's to ask for, without waiting. */
  #renewChallenge(type?: SimpleCredentialType): void {
    if (type === 'MultiChannelPositions') this.#note(type, { detailRequested: false });
    if (type === 'Sms') this.#note(type, { secondsLeftToEnableResend: 0 });
  }

  #findNeed(): Need | undefined {
    const { requestError, currentCredentialType: type, authenticationStatus } = this.#state;
    const { readyToStartAuth, availableBioAuthType } = this.#options();
    if (requestError || readyToStartAuth || this.#hasEnded) return undefined;
    if (!type) return 'authenticationType';
    if (isTyped(type)) return authenticationStatus[type].detailRequested ? undefined : type;
    return isBiometric(type) && availableBioAuthType === AuthenticatorBioType.None ? type : undefined;
  }

  async #ask(need: Need): Promise<void> {
    const { pending } = this.#state;
    if (pending.includes(need)) return;
    this.#change({ pending: [...pending, need] });
    const error = await this.#request(need).catch(toRequestError);
    if (!error) this.#tries.delete(need);
    this.#change({ pending: without(this.#state.pending, need), ...(!error && { isStuck: false }) });
    if (!error && isTyped(need)) this.proceed(); // its code may have been overtaken
    // Beside an operation that runs or is done, it would only cast doubt on that.
    if (error && this.#state.operationStatus === OperationStatus.Pending) this.#fail(error);
  }

  async #request(need: Need): Outcome {
    if (need === 'authenticationType') return this.#requestType();
    if (isTyped(need)) return this.#requestDetail(need);
    this.#tries.set(need, TRIES); // a device doesn't get biometrics by being asked again
    return this.#fallBack();
  }

  async #requestType(): Outcome {
    const { authenticationType } = await this.#hear(this.#options().onGetAuthenticationType());
    if (!authenticationType) return undefined;
    const { initial, fallback } = splitFallback(authenticationType);
    this.#offer(initial, fallback);
    return undefined;
  }

  async #requestDetail(type: TypedCredentialType): Outcome {
    const { hasOneCode, onGetAuthenticationDetail } = this.#options();
    if (hasOneCode) this.#note(type === 'Sms' ? 'MultiChannelPositions' : 'Sms', { detailRequested: false });
    this.#note(type, { userAnswer: undefined });
    const request = Symbol(type);
    this.#codeRequest = request;
    const isOvertaken = () => hasOneCode && this.#codeRequest !== request;
    const detail = await this.#hear(onGetAuthenticationDetail(type)).catch((error: unknown) => {
      if (!isOvertaken()) throw error;
    });
    if (!detail || isOvertaken()) return undefined;
    const { phoneNumber = '', multiChannelPositions = [] } = detail;
    if (type === 'Sms') {
      const secondsLeftToEnableResend = this.#options().secondsToResendMessage - 1;
      this.#resendAt = Date.now() + secondsLeftToEnableResend * SECOND;
      this.#note(type, { phoneNumber, detailRequested: true, secondsLeftToEnableResend });
    } else this.#note(type, { multiChannelPositions, detailRequested: true, userAnswer: undefined }); // it may be for other positions
    this.#options().onLabelToDisplayChange?.(type === 'Sms' ? phoneNumber : multiChannelPositions.join(''));
    return undefined;
  }

  #offer(type: string, fallbackAuthenticationType?: string): void {
    const availableCredentialTypes = resolveCredentialTypes(type, this.#options().availableBioAuthType);
    const [currentCredentialType] = availableCredentialTypes;
    this.#change({ availableCredentialTypes, currentCredentialType, fallbackAuthenticationType });
    this.proceed();
  }

  /** What takes the place of biometrics; without it there is an error. */
  #fallBack(): AuthRequestError | undefined {
    const { fallbackAuthenticationType } = this.#state;
    if (!fallbackAuthenticationType) return {};
    this.#offer(fallbackAuthenticationType);
    return undefined;
  }

  async #confirm(type: SimpleCredentialType): Outcome {
    if (isBiometric(type)) {
      if (!this.#options().onBioAuthRequest) {
        console.warn('You have to set onBioAuthRequest to use Bio Authentication.');
        return undefined;
      }
      const check = Symbol('check');
      this.#bioCheck = check;
      const isOwner = await this.#checkBiometrics(type);
      if (this.#bioCheck !== check) return undefined;
      if (!isOwner) return this.#fallBack();
    }
    this.#change({ operationStatus: OperationStatus.Loading });
    let isDone: boolean | undefined = false;
    try {
      isDone = await this.#hear(this.#options().onValidate({ credentialType: type, result: this.#state.authenticationStatus }));
    } finally {
      if (isDone !== undefined) this.#change({ operationStatus: isDone ? OperationStatus.Done : OperationStatus.Pending });
    }
    return undefined;
  }

  async #checkBiometrics(type: BioCredentialType): Promise<boolean> {
    try {
      const { status, biometricGuid = '' } = (await this.#options().onBioAuthRequest?.()) ?? {};
      if (status?.toLowerCase() !== AuthenticatorBioResult.Success.toLowerCase()) return false;
      this.#note(type, { result: true, biometricGuid });
      return true;
    } catch {
      return false;
    }
  }

  #fail(requestError: AuthRequestError): void {
    this.#change({ requestError });
    this.#options().onShowCustomModalError?.(requestError, this.continueAfterError);
  }
}
