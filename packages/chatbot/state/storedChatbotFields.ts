import { record } from '@vantor/core/answers';
import type { StoredFields } from '@vantor/core/state';
import { given } from '@vantor/core/utilities';
import * as v from 'valibot';
import { BotMessageStatus } from '#enums/BotMessageStatus.ts';
import { conversationMessage, type ConversationMessage } from '#messages/ConversationMessage.ts';
import { text, textOrNumber } from '#messages/fields.ts';
import { contextualConfiguration } from '#messages/replies.ts';
import type { ChatbotState } from './ChatbotState.ts';

const isMessage = (message: unknown): message is ConversationMessage => v.is(conversationMessage, message);

/** A turn that had no answer when the module closed counts as not sent. */
const reopen = (message: ConversationMessage): ConversationMessage =>
  message.isUserMessage && message.localId && !message.sent ? { ...message, errorSending: true } : message;

/** The conversation goes on at the next start. */
export const storedChatbotFields: StoredFields<ChatbotState> = {
  messages: v.pipe(
    v.array(v.unknown()),
    v.transform((messages) => messages.filter(isMessage).map(reopen)),
  ),
  // Nobody waits any more for an answer that was due when the module closed.
  botMessageStatus: v.pipe(
    v.enum(BotMessageStatus),
    v.transform((status) => (status === BotMessageStatus.Loading ? BotMessageStatus.Idle : status)),
  ),
  conversationId: v.string(),
  customerName: v.string(),
  isEnrolled: v.boolean(),
  acceptedLastTermsAndConditions: v.boolean(),
  transactional: record({
    operationId: text,
    sourceAccount: textOrNumber,
    cardId: textOrNumber,
    openConfirmations: given(v.record(v.string(), v.object({ unanswered: v.string(), about: text, startAgain: text, place: v.string() }))),
  }),
  chatContext: record({ type: text, configuration: v.optional(contextualConfiguration), answeredBy: text }),
};
