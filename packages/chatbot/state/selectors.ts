import { createSelector } from '@reduxjs/toolkit';
import { DirectDebitUseCaseEnum } from '#enums/DirectDebitUseCaseEnum.ts';
import type { UIComponentTypeEnum } from '#enums/UIComponentTypeEnum.ts';
import type { ConversationMessage } from '#messages/index.ts';
import type { ChatbotRootState } from './ChatbotRootState.ts';

/** What stands above the input, in place of the conversation. */
const PANEL_TYPES: ReadonlySet<UIComponentTypeEnum> = new Set([
  'Shortcuts',
  'MoneyTransfer',
  'CardManagement',
  'BranchInfo',
  'ButtonStructure',
  'Accounts',
  'CardsCarousel',
  'BeneficiariesMoneyTransfer',
  'SetupMoneyTransfer',
  'NativeRedirect',
  'ReportTransaction',
]);

const isPanelMessage = ({ component }: ConversationMessage): boolean => {
  const useCase = 'directDebit' in component && component.directDebit?.directDebitUseCase;
  if (useCase) return useCase === DirectDebitUseCaseEnum.ToggleToActive || useCase === DirectDebitUseCaseEnum.ToggleToInactive;
  return PANEL_TYPES.has(component.uiComponentType);
};

const selectMessages = ({ appState }: ChatbotRootState) => appState.chatbot.messages;

export const selectVisibleMessages = createSelector([selectMessages], (messages) => messages.filter(({ hideMessage }) => !hideMessage));
/** The conversation as a list. */
export const selectChatDialogMessages = createSelector([selectVisibleMessages], (messages) =>
  messages.filter((message) => !isPanelMessage(message)),
);
/** The message whose controls stand above the input. */
export const selectAltMessage = createSelector([selectVisibleMessages], (messages) =>
  messages.findLast((message) => message.isNewMessage && isPanelMessage(message)),
);

const selectContext = ({ appState }: ChatbotRootState) => appState.chatbot.chatContext;
export const selectChatbotContextType = (state: ChatbotRootState) => selectContext(state).type;
export const selectChatbotContextExitConfirmation = (state: ChatbotRootState) =>
  selectContext(state).configuration?.requiresExitConfirmation;
export const selectContextKeyboardSettings = (state: ChatbotRootState) => selectContext(state).configuration?.keyboardSettings;
export const selectContextStt = (state: ChatbotRootState) => selectContext(state).configuration?.stt;
export const selectExitMessage = (state: ChatbotRootState) => selectContext(state).configuration?.exitMessage;

export const selectTotalBroadcastMessages = ({ appState }: ChatbotRootState) => appState.chatbot.totalBroadcastMessages;
