export type { BotButton, BotFlow } from './BotButton.ts';
export type { ChatAction, ClickToCallNotification, FailureTexts, FlowAction, MessageAction, NativeRedirect } from './ChatAction.ts';
export type {
  AccountBalance,
  BankingAsset,
  BankingAssetDetail,
  ChatAccount,
  DirectDebitItem,
  Movement,
  MovementToReport,
} from './components/accounts.ts';
export type { Branch, ChatCard, OperationSummary } from './components/cards.ts';
export type { NativeOperation, PaymentService } from './components/redirects.ts';
export type { MultiStepDetail, Panel, StepByStepItem, TextRecord } from './components/texts.ts';
export type {
  BeneficiariesMoneyTransfer,
  BeneficiaryQuery,
  MoneyToTransfer,
  SetupMoneyTransferData,
  TransferRecipient,
} from './components/transfers.ts';
export type { ConversationMessage, ReceivedMessage } from './ConversationMessage.ts';
export type { ComponentOf, MessageComponent } from './MessageComponent.ts';
export { readAmount } from './readAmount.ts';
export type {
  Broadcast,
  CardManagementReply,
  ChatbotSettings,
  ChatbotTermsDocument,
  ContextualConfiguration,
  ConversationResponse,
  HistoryConversation,
  ReceiverHasMbWayReply,
  TransferManagementReply,
  UserDataReply,
} from './replies.ts';
export type * from './requests.ts';
