import type { BotMessageStatus } from '#enums/BotMessageStatus.ts';
import type { ChatbotSettings, ContextualConfiguration, ConversationMessage } from '#messages/index.ts';

/** What goes on on the server, and what the next step on cards needs of the last. */
export interface ChatTransactionalData {
  operationId?: string;
  sourceAccount?: string | number;
  cardId?: string | number;
  /** As the service wrote it. */
  currentFlow?: unknown;
  /** By the local id of the turn. */
  openConfirmations?: Record<string, OpenConfirmation>;
}

/** Something that the customer has confirmed, until its answer is told. */
export interface OpenConfirmation {
  /** For the assistant to say when the answer never comes. */
  unanswered: string;
  /** These two for when the customer has gone on. */
  about?: string;
  startAgain?: string;
  /** Where the conversation stood. */
  place: string;
}

/** What the host wants the chat to open with. */
export interface ChatInitialContext {
  contextBlockId?: string;
  contextMessage: string;
}

export interface ChatContext {
  type?: string;
  configuration?: ContextualConfiguration;
  /** The local id of the customer's turn that leaves it. */
  answeredBy?: string;
}

export interface ChatbotState {
  /** Oldest first. */
  messages: ConversationMessage[];
  botMessageStatus: BotMessageStatus;
  conversationId?: string;
  settings: ChatbotSettings;
  showWalkthrough: boolean;
  /** The settings are being changed. */
  isLoading: boolean;
  /** Without values when no context is open. */
  chatContext: ChatContext;
  /** The host can deliver push notifications. */
  pushNotificationsActive: boolean;
  transactional: ChatTransactionalData;
  /** The turn that leads to a screen of the host's, until that opens. */
  redirectId?: string;
  /** Absent until it is known, as the next two. */
  isEnrolled?: boolean;
  acceptedLastTermsAndConditions?: boolean;
  customerName?: string;
  /** Unread ones. */
  totalBroadcastMessages?: number;
  /** Until the chat has sent it. */
  initialContext?: ChatInitialContext;
  /** A call-back goes on: the chat neither sends the context nor starts a conversation. */
  isReturnToAssistant?: boolean;
}
