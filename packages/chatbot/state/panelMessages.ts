import { DirectDebitUseCaseEnum } from '#enums/DirectDebitUseCaseEnum.ts';
import type { UIComponentTypeEnum } from '#enums/UIComponentTypeEnum.ts';
import type { ConversationMessage } from '#messages/index.ts';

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

export const isPanelMessage = ({ component }: ConversationMessage): boolean => {
  const useCase = 'directDebit' in component && component.directDebit?.directDebitUseCase;
  if (useCase) return useCase === DirectDebitUseCaseEnum.ToggleToActive || useCase === DirectDebitUseCaseEnum.ToggleToInactive;
  return PANEL_TYPES.has(component.uiComponentType);
};

/** The one whose controls show. */
export const findPanelMessage = (messages: readonly ConversationMessage[]): ConversationMessage | undefined =>
  messages.findLast((message) => message.isNewMessage && !message.hideMessage && isPanelMessage(message));
