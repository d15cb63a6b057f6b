import type { RawId } from '@vantor/core/answers';
import type { TransferType } from '#enums/TransferType.ts';
import type { BotFlow } from './BotButton.ts';
import type { FailureTexts, FlowAction, MessageAction } from './ChatAction.ts';

export interface MessageRequest {
  action: MessageAction;
}

/** Without ids, those of the open conversation go along. */
export interface ActionRequest {
  action: FlowAction;
  conversationId?: string;
  operationId?: string;
}

export interface StartRequest {
  settings: { pushNotificationsActive: boolean };
}

export interface TermsRequest {
  termsAndConditionsId: RawId;
}

/** The dates are ISO texts in UTC. */
export interface HistoryRequest {
  dateStart: string;
  dateEnd: string;
}

/** One step of a conversation on cards. */
export interface CardManagementRequest {
  localId: string;
  /** What the customer's bubble says. */
  sentText: string;
  nextFlow?: BotFlow;
  previousFlow?: unknown;
  cardId?: string | number;
  sourceAccount?: string | number;
  branchInfo?: { code?: string | number };
  security?: { credentialOption: string[]; credential?: string };
  /** Beside `security`; the service isn't told. */
  failureTexts?: FailureTexts;
}

export interface SimulationRequest {
  destinataryName: string;
  accountNumber: string;
  transferValue: string;
  transferType: Exclude<TransferType, 'NoneOfThese'>;
}
