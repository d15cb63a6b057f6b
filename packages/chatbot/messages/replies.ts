import { id, known, listOf, rawId, record } from '@vantor/core/answers';
import { given } from '@vantor/core/utilities';
import * as v from 'valibot';
import { KeyboardEnum } from '#enums/KeyboardEnum.ts';
import { STTEnum } from '#enums/STTEnum.ts';
import { receivedMessage } from './ConversationMessage.ts';
import { flag, list, number, text } from './fields.ts';
import { messageComponent } from './MessageComponent.ts';

export const contextualConfiguration = record({
  /** Leaving the context is asked about first. */
  requiresExitConfirmation: flag,
  keyboardSettings: v.optional(record({ layout: known(KeyboardEnum), open: flag })),
  stt: known(STTEnum),
  /** What the customer says by leaving the context. */
  exitMessage: text,
});
/** How the customer can answer while a context is open. */
export type ContextualConfiguration = v.InferOutput<typeof contextualConfiguration>;

/** Absent when no context is open. */
const context = { conversationalContext: text, contextualConfiguration: v.optional(contextualConfiguration) };

const exchange = {
  messages: list(receivedMessage),
  /** The service's id of the turn that it answers. */
  sentMessageId: v.optional(id),
  conversationId: v.optional(id),
  /** What is now in progress on the server. */
  operationId: v.optional(id),
};
export const conversationReply = record({ ...exchange, ...context });
/** The answer to a turn of the customer's. */
export type ConversationResponse = v.InferOutput<typeof conversationReply>;

const components = listOf(messageComponent);
export const cardManagementReply = record({
  ...context,
  component: v.optional(components, []),
  sentMessageId: v.optional(id),
  /** The service gets it back as it came. */
  currentFlow: v.optional(v.unknown()),
});
export type CardManagementReply = v.InferOutput<typeof cardManagementReply>;

export const transferManagementReply = record({ ...context, component: v.optional(components, []) });
export type TransferManagementReply = v.InferOutput<typeof transferManagementReply>;

export const receiverHasMbWayReply = record({
  recipientsMbWay: list(record({ telephone: text, prefix: text, hasMBWay: flag })),
});
export type ReceiverHasMbWayReply = v.InferOutput<typeof receiverHasMbWayReply>;

const broadcast = record({ ...exchange, broadcastId: v.optional(rawId) });
export type Broadcast = v.InferOutput<typeof broadcast>;
export const broadcastsReply = record({ broadcasts: list(broadcast) });

export const settings = record({
  /** Answers are spoken. */
  playAudio: v.optional(v.boolean(), true),
  /** A dictated question is sent without confirmation. */
  autoSendAudioMessage: v.optional(v.boolean(), false),
});
export type ChatbotSettings = v.InferOutput<typeof settings>;

export const userDataReply = record({
  isEnrolled: v.optional(v.boolean(), false),
  acceptedLastTermsAndConditions: flag,
  customerName: text,
  settings: given(settings),
  totalBroadcastMessages: number,
});
export type UserDataReply = v.InferOutput<typeof userDataReply>;

/** A PDF file, as base64 text. */
export const termsReply = record({ termsAndConditionsId: rawId, content: v.string() });
export type ChatbotTermsDocument = v.InferOutput<typeof termsReply>;
export const acceptanceReply = record({ accepted: v.optional(v.boolean(), false) });

/** MP3 sound, as base64 text. */
export const messageAudioReply = record({ message: text });

const pastConversation = record({ conversationStartDate: v.string(), deviceId: text, messages: list(receivedMessage) });
export type HistoryConversation = v.InferOutput<typeof pastConversation>;
export const historyReply = record({ conversationHistory: list(pastConversation) });
