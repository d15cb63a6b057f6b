import type { ReactNode } from 'react';
import type { UIComponentTypeEnum } from '#enums/UIComponentTypeEnum.ts';
import type { ComponentOf, ConversationMessage } from '#messages/index.ts';
import type { DialogType, NothingForOthers } from '#messages/messageKinds.ts';
import { BalanceMessage } from './balance/BalanceMessage.tsx';
import { BankingAssetsMessage } from './banking-assets/BankingAssetsMessage.tsx';
import { UnsureMessage } from './ChatUnsure.tsx';
import { DirectDebitMessage } from './direct-debit/DirectDebitMessage.tsx';
import { MediaMessage } from './media/MediaMessage.tsx';
import { MinorMessage } from './MinorMessage.tsx';
import { OperationSummaryMessage } from './operation-summary/OperationSummaryMessage.tsx';
import { PanelsMessage } from './PanelsMessage.tsx';
import { CreditLimitMessage, PaymentMessage } from './RedirectMessages.tsx';
import { AuthenticationMessage, SecurityMessage } from './security/SecurityMessages.tsx';
import { MultiStepByStepMessage, StepByStepMessage } from './steps/StepMessages.tsx';
import { TextMessage } from './TextMessage.tsx';
import { ChatTransactions } from './transactions/ChatTransactions.tsx';

export interface MessageViewProps<Type extends UIComponentTypeEnum = UIComponentTypeEnum> {
  message: ConversationMessage & { component: ComponentOf<Type> };
  /** Milliseconds until it comes: the messages of an answer come one after the other. Nothing once it has come: then it doesn't move in. */
  delay: number;
  /** It goes on where the one before ended. */
  isSequential: boolean;
}

type MessageView<Type extends UIComponentTypeEnum> = (props: MessageViewProps<Type>) => ReactNode;
type MessageViews = { readonly [Type in DialogType]: MessageView<Type> } & NothingForOthers<DialogType>;

/** How each type of message is drawn in the conversation. */
export const messageViews: MessageViews = {
  Text: TextMessage,
  UserInput: TextMessage,
  QuickReply: TextMessage,
  ConfirmationMessage: TextMessage,
  Unsure: UnsureMessage,
  MinorMessage,
  PanelsCarousel: PanelsMessage,
  Media: MediaMessage,
  StepByStep: StepByStepMessage,
  MultiStepByStep: MultiStepByStepMessage,
  Security: SecurityMessage,
  Authentication: AuthenticationMessage,
  OperationSummary: OperationSummaryMessage,
  SeeBalance: BalanceMessage,
  BankingAssets: BankingAssetsMessage,
  Transactions: ChatTransactions,
  DirectDebit: DirectDebitMessage,
  ServicePayment: PaymentMessage,
  MobilePayment: PaymentMessage,
  ShopPayment: PaymentMessage,
  CreditCardPayment: PaymentMessage,
  PublicServicesPayment: PaymentMessage,
  SocialSecurityPayment: PaymentMessage,
  PrePaidCardPayment: PaymentMessage,
  OthersPayment: PaymentMessage,
  ChangeCreditLimit: CreditLimitMessage,
};
