import { DirectDebitUseCaseEnum } from '#enums/DirectDebitUseCaseEnum.ts';
import type { ConversationMessage } from '#messages/index.ts';
import { messageKinds } from '#messages/messageKinds.ts';

/** Whether it stands above the input, in place of the conversation. */
export const isPanelMessage = ({ component }: Pick<ConversationMessage, 'component'>): boolean => {
  const useCase = 'directDebit' in component && component.directDebit?.directDebitUseCase;
  if (useCase) return useCase === DirectDebitUseCaseEnum.ToggleToActive || useCase === DirectDebitUseCaseEnum.ToggleToInactive;
  return messageKinds[component.uiComponentType] === 'panel';
};

/** Whether the customer confirms something there. */
export const isForm = ({ component }: Pick<ConversationMessage, 'component'>): boolean =>
  messageKinds[component.uiComponentType] === 'form';

/** Whether the conversation hasn't gone on from it. It may be answered already, by a turn that is still on its way. */
export const isNewForm = (message: ConversationMessage): boolean => message.isNewMessage && !message.hideMessage && isForm(message);

/** Whether the customer is done with it. Should the service not take the turn that did it, it is open again. */
export const isAnswered = (messages: readonly ConversationMessage[], { answeredBy }: { answeredBy?: string }): boolean =>
  answeredBy !== undefined && !messages.findLast(({ localId }) => localId === answeredBy)?.errorSending;

/** Whether its chips are out of sight: one was chosen, and the turn that did it hasn't failed. */
export const hidesChips = (messages: readonly ConversationMessage[], message: ConversationMessage): boolean =>
  message.hideChips === true && (message.answeredBy === undefined || isAnswered(messages, message));

/** The one that waits for the customer. */
export const findOpenForm = (messages: readonly ConversationMessage[]): ConversationMessage | undefined =>
  messages.findLast((message) => isNewForm(message) && !isAnswered(messages, message));

/** The one whose controls show. Once it is answered, none of before comes in its place. */
export const findPanelMessage = (messages: readonly ConversationMessage[]): ConversationMessage | undefined => {
  const newest = messages.findLast((message) => message.isNewMessage && !message.hideMessage && isPanelMessage(message));
  return newest && !isAnswered(messages, newest) ? newest : undefined;
};
