import { DirectDebitUseCaseEnum } from '#enums/DirectDebitUseCaseEnum.ts';
import type { ConversationMessage } from '#messages/index.ts';
import { messageKinds } from '#messages/messageKinds.ts';

/** Whether it stands above the input, in place of the conversation. */
export const isPanelMessage = ({ component }: ConversationMessage): boolean => {
  const useCase = 'directDebit' in component && component.directDebit?.directDebitUseCase;
  if (useCase) return useCase === DirectDebitUseCaseEnum.ToggleToActive || useCase === DirectDebitUseCaseEnum.ToggleToInactive;
  return messageKinds[component.uiComponentType] === 'panel';
};

/** The one whose controls show. */
export const findPanelMessage = (messages: readonly ConversationMessage[]): ConversationMessage | undefined =>
  messages.findLast((message) => message.isNewMessage && !message.hideMessage && isPanelMessage(message));
