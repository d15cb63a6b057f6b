import { date, id, record } from '@vantor/core/answers';
import { given } from '@vantor/core/utilities';
import * as v from 'valibot';
import { messageAction } from './ChatAction.ts';
import { flag, number, text, textOrNumber } from './fields.ts';
import { messageComponent } from './MessageComponent.ts';

const fields = {
  component: messageComponent,
  /** Of a turn of the customer's: its id until the service gives it one. */
  localId: text,
  isUserMessage: flag,
  /** Said by the customer in passing: the conversation stays where it is. */
  isNote: flag,
  /** Its place among messages with steps. */
  order: number,
  /** It can be heard. */
  hasTTS: flag,
  /** The service has taken this turn. */
  sent: flag,
  /** The service hasn't taken this turn. */
  errorSending: flag,
  /** What a turn that isn't sent yet is to tell the service; without it the turn can't be sent again. */
  pendingAction: v.optional(messageAction),
  /** The service's id of the turn that this answers. */
  sentMessageId: v.optional(id),
  hideChips: flag,
  hideMessage: flag,
  /** The local id of the customer's turn that answers it. */
  answeredBy: text,
};

/** A message as the service sends it. */
export const receivedMessage = record({
  ...fields,
  messageId: v.optional(id),
  createdOn: given(date),
  isNewMessage: flag,
  alreadyPlayed: flag,
});
export type ReceivedMessage = v.InferOutput<typeof receivedMessage>;

export const conversationMessage = record({
  ...fields,
  messageId: v.string(),
  /** An ISO text. */
  createdOn: v.string(),
  /** It came with the latest exchange: it moves in, is spoken, and its controls can show above the input. */
  isNewMessage: v.boolean(),
  /** It was heard, or isn't to be. */
  alreadyPlayed: v.boolean(),
  /** Of a confirmation: what it came with, and its code goes out with. */
  confirms: given(record({ operationId: text, cardId: textOrNumber, sourceAccount: textOrNumber })),
});
/** One entry of the conversation. */
export type ConversationMessage = v.InferOutput<typeof conversationMessage>;
