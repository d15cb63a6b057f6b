import { DirectDebitUseCaseEnum } from '#enums/DirectDebitUseCaseEnum.ts';
import type { ConversationMessage } from '#messages/index.ts';
import { messageKinds } from '#messages/messageKinds.ts';

/** Whether it stands above the input, in place of the conversation. */
export const isPanelMessage = ({ component }: ConversationMessage): boolean => {
  const useCase = 'directDebit' in component && component.directDebit?.directDebitUseCase;
  if (useCase) return useCase === DirectDebitUseCaseEnum.ToggleToActive || useCase === DirectDebitUseCaseEnum.ToggleToInactive;
  return messageKinds[component.uiComponentType] === 'panel';
};

export const isConfirmation = ({ component }: Pick<ConversationMessage, 'component'>): boolean =>
  messageKinds[component.uiComponentType] === 'form';

/** Whether the customer is to confirm something there. */
export const isOpenConfirmation = (message: ConversationMessage): boolean =>
  message.isNewMessage && !message.hideMessage && isConfirmation(message);

/** Whether the customer is done with it. Should the service not take the turn that did it, it is open again. */
export const isAnswered = (messages: readonly ConversationMessage[], { answeredBy }: { answeredBy?: string }): boolean =>
  answeredBy !== undefined && !messages.findLast(({ localId }) => localId === answeredBy)?.errorSending;

export const findOpenConfirmation = (messages: readonly ConversationMessage[]): ConversationMessage | undefined =>
  messages.findLast((message) => isOpenConfirmation(message) && !isAnswered(messages, message));

/** The one whose controls show. */
export const findPanelMessage = (messages: readonly ConversationMessage[]): ConversationMessage | undefined =>
  messages.findLast((message) => message.isNewMessage && !message.hideMessage && isPanelMessage(message) && !isAnswered(messages, message));
