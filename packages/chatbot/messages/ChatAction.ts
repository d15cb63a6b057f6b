import { type RawId, record } from '@vantor/core/answers';
import * as v from 'valibot';
import type { ActionFlowTypeModelEnum } from '#enums/ActionFlowTypeModelEnum.ts';
import { ActionTypeEnum } from '#enums/ActionTypeEnum.ts';
import { text } from './fields.ts';

/** A message of the customer's. */
export const messageAction = record({
  type: v.enum(ActionTypeEnum),
  /** What the customer wrote, or the id of the block to go to. */
  payload: text,
  /** What the customer's bubble says, if not the payload. */
  label: text,
});
export type MessageAction = v.InferOutput<typeof messageAction>;

/** A call-back that the host tells of. */
export interface ClickToCallNotification {
  serviceId: string;
  conversationId: string;
  notificationId: string;
}

/** Leads to a screen of the host's. */
export interface NativeRedirect {
  type: string;
  payload: object | string;
}

type Authentication = { credentialType: string } & (
  | { smsMessage: string }
  | { multiChannelPositions: string[] }
  | { biometricGuid?: string }
);

/** What the assistant says when something that the customer has confirmed fails, or ends late. */
export interface FailureTexts {
  /** Nobody knows whether it is done. */
  unanswered: string;
  /** For a service that doesn't say why. */
  refused: string;
  sessionEnded: string;
  /** Before an answer for which the customer hasn't waited. */
  about: string;
  /** In place of a new confirmation in such an answer. */
  startAgain: string;
}

/** The records that some actions carry, named after them. */
interface ActionRecords {
  NativeRedirect: { nativeRedirect?: NativeRedirect };
  ReturnToAssistant: { returnToAssistant: Omit<ClickToCallNotification, 'conversationId'> & { conversationId?: string } };
  HumanFallbackStatus: { humanFallbackStatus: { workItemId?: RawId; operationId?: string } };
  MarkBroadcastMessagesAsRead: { markBroadcastMessages: { messageIds: RawId[] } };
  ReportTransactionSelected: { reportTransactionSelected: { label: string; selectedTransactionId?: RawId } };
  SelectCard: { selectCard: { selectedCardId?: RawId } };
  BankingAssetTransactions: { assetTransaction: { assetType?: string; selectAssetId?: RawId } };
  BankingAssetDetails: { assetDetails: { assetType?: string; selectAssetId?: RawId } };
  MoneyTransfer: { moneyTransfer: { transferType?: string } };
  LoadMoneyTransfer: { loadMoneyTransfer: { recipients: { name: string; contact: string }[] } };
  SendAuthenticationSms: { sendAuthenticationSms: { credentialType: string } };
  /** The request goes out with this operation's id; the service isn't told of the texts. */
  Authentication: { authentication: Authentication; operationId?: string; failureTexts?: FailureTexts };
}

type ActionOf<Type extends ActionFlowTypeModelEnum> = Type extends keyof ActionRecords
  ? { type: Type; label?: string } & ActionRecords[Type]
  : { type: Type; label?: string };

/** What the customer does beside writing; with a label it gets a bubble. */
export type FlowAction = ActionOf<ActionFlowTypeModelEnum>;

/** One turn of the customer's. */
export type ChatAction = MessageAction | FlowAction;
