import { createSlice, type PayloadAction, prepareAutoBatched } from '@reduxjs/toolkit';
import { unchanged } from '@vantor/core/state';
import { v4 as uuid } from 'uuid';
import { ActionFlowTypeModelEnum } from '#enums/ActionFlowTypeModelEnum.ts';
import { ActionTypeEnum } from '#enums/ActionTypeEnum.ts';
import { BotMessageStatus } from '#enums/BotMessageStatus.ts';
import type {
  CardManagementReply,
  CardManagementRequest,
  ChatbotSettings,
  ConversationMessage,
  ConversationResponse,
  FlowAction,
  MessageAction,
  MessageComponent,
  TransferManagementReply,
  UserDataReply,
} from '#messages/index.ts';
import type { ChatbotState, ChatInitialContext } from './ChatbotState.ts';
import {
  addMessages,
  addNote,
  addTurn,
  createBotMessages,
  createMessage,
  createUserMessage,
  giveUpChoices,
  messageFailure,
  messageRequest,
  messageSuccess,
  openConfirmation,
  type TurnSuccess,
} from './messages.ts';

export const chatbotInitialState: ChatbotState = {
  messages: [],
  botMessageStatus: BotMessageStatus.Idle,
  settings: { playAudio: true, autoSendAudioMessage: false },
  showWalkthrough: false,
  isLoading: false,
  chatContext: {},
  pushNotificationsActive: false,
  transactional: {},
};

type Turn<Action> = { localId: string; action: Action };

/** What the customer does without a word. */
const SILENT_MESSAGES = new Set<ActionTypeEnum>([ActionTypeEnum.AutomaticBallonText, ActionTypeEnum.CleanConversationalContext]);

/** Changes the latest message with the id, if there is one. */
const changeMessage = (state: ChatbotState, id: string | undefined, change: Partial<ConversationMessage>) => {
  const message = state.messages.findLast(({ messageId }) => messageId === id);
  if (message) Object.assign(message, change);
};

const succeed = (state: ChatbotState, { payload }: PayloadAction<TurnSuccess>) => messageSuccess(state, payload);
const fail = (state: ChatbotState, { payload }: PayloadAction<{ localId: string }>) => messageFailure(state, payload.localId);

export const chatbotSlice = createSlice({
  name: '@@business-app/chatbot',
  initialState: chatbotInitialState,
  reducers: {
    // Start and enrolment
    getInitialContextRequest: unchanged(),
    getInitialContextSuccess: (state, { payload }: PayloadAction<Partial<UserDataReply>>) => {
      state.isEnrolled = payload.isEnrolled;
      state.acceptedLastTermsAndConditions = payload.acceptedLastTermsAndConditions;
      state.customerName = payload.customerName;
      state.totalBroadcastMessages = payload.totalBroadcastMessages;
      if (payload.settings) state.settings = payload.settings;
    },
    getInitialContextFailure: unchanged(),
    setInitialContext: (state, { payload }: PayloadAction<ChatInitialContext>) => {
      state.initialContext = payload;
    },
    sendInitialContextRequest: (state, _action: PayloadAction<{ exitMessage: string }>) => messageRequest(state),
    cleanInitialContext: (state) => {
      state.initialContext = undefined;
    },
    toggleShowWalkthrough: (state, { payload }: PayloadAction<{ showWalkthrough: boolean }>) => {
      state.showWalkthrough = payload.showWalkthrough;
    },
    togglePushNotificationsActive: (state, { payload }: PayloadAction<{ pushNotificationsActive: boolean }>) => {
      state.pushNotificationsActive = payload.pushNotificationsActive;
    },
    toggleIsReturnToAssistant: (state, { payload }: PayloadAction<{ isReturnToAssistant: boolean }>) => {
      state.isReturnToAssistant = payload.isReturnToAssistant;
    },
    updateSettingsRequest: (state, _action: PayloadAction<ChatbotSettings>) => {
      state.isLoading = true;
    },
    updateSettingsSuccess: (state, { payload }: PayloadAction<ChatbotSettings>) => {
      state.settings = payload;
      state.isLoading = false;
    },
    updateSettingsFailure: (state) => {
      state.isLoading = false;
    },

    // The conversation
    startConversationRequest: (state) => messageRequest(state),
    startConversationSuccess: (state, { payload }: PayloadAction<ConversationResponse>) => {
      state.botMessageStatus = BotMessageStatus.Success;
      state.conversationId = payload.conversationId;
      state.chatContext = { type: payload.conversationalContext, configuration: payload.contextualConfiguration };
      state.messages = payload.messages.map((message) => createMessage({ ...message, isNewMessage: true }));
    },
    startConversationFailure: (state) => {
      state.botMessageStatus = BotMessageStatus.Error;
    },
    sendMessageRequest: {
      reducer: (state, { payload: { localId, action } }: PayloadAction<Turn<MessageAction>>) => {
        const isSilent = SILENT_MESSAGES.has(action.type);
        const text = action.label || (action.payload ?? '');
        messageRequest(state, isSilent ? undefined : createUserMessage(text, { localId, pendingAction: action }));
      },
      prepare: prepareAutoBatched<Turn<MessageAction>>(),
    },
    sendMessageSuccess: succeed,
    sendMessageFailure: fail,
    resendMessageRequest: (state, { payload }: PayloadAction<{ localId: string }>) => {
      const turn = state.messages.findLast(({ localId }) => localId === payload.localId);
      if (turn && !turn.errorSending) return; // pressed twice
      messageRequest(state);
      if (turn) turn.errorSending = false;
    },
    resendMessageSuccess: succeed,
    resendMessageFailure: fail,
    sendActionRequest: {
      reducer: (state, { payload: { localId, action } }: PayloadAction<Turn<FlowAction>>) => {
        if ('nativeRedirect' in action) state.redirectId = localId;
        if (action.type === ActionFlowTypeModelEnum.CloseConversationalContext) {
          giveUpChoices(state);
          state.chatContext.answeredBy = localId;
        }
        messageRequest(state);
        const isNote = action.type === ActionFlowTypeModelEnum.SaveToHistory;
        const add = isNote ? addNote : addTurn;
        if (action.label) add(state, createUserMessage(action.label, { localId, isNote }));
        if ('failureTexts' in action && action.failureTexts) openConfirmation(state, localId, action.failureTexts);
      },
      prepare: prepareAutoBatched<Turn<FlowAction>>(),
    },
    sendActionSuccess: succeed,
    sendActionFailure: fail,
    endRedirect: (state, { payload }: PayloadAction<{ localId: string }>) => {
      if (state.redirectId === payload.localId) state.redirectId = undefined;
    },
    pushNewBotMessage: (state, { payload }: PayloadAction<{ components: MessageComponent[] }>) => {
      addMessages(state, createBotMessages(payload.components));
      state.botMessageStatus = BotMessageStatus.Success;
    },
    pushNewUserMessage: (state, { payload }: PayloadAction<{ localId: string; label: string }>) => {
      addTurn(state, createUserMessage(payload.label, { localId: payload.localId }));
      state.botMessageStatus = BotMessageStatus.Success;
    },
    toggleBotLoadingStatus: (state, { payload }: PayloadAction<{ botMessageStatus: BotMessageStatus }>) => {
      state.botMessageStatus = payload.botMessageStatus;
    },
    resetConversation: (state) => {
      state.conversationId = undefined;
      state.messages = [];
      state.chatContext = {};
      state.botMessageStatus = BotMessageStatus.Idle;
    },
    /** The customer asks for the end of an operation. */
    leaveOperation: (_state, _action: PayloadAction<{ localId: string }>) => {},
    clearConversationalContext: (state) => {
      giveUpChoices(state);
      state.chatContext = {};
    },
    clearOperationID: {
      reducer: (state) => {
        state.transactional.operationId = undefined;
      },
      prepare: prepareAutoBatched<void>(),
    },
    setOperationID: (state, { payload }: PayloadAction<{ operationId?: string }>) => {
      state.transactional.operationId = payload.operationId;
    },

    // How messages show
    /** The customer's latest turn has chosen one of the chips. */
    hideChips: {
      reducer: (state, { payload }: PayloadAction<{ messageId?: string }>) => {
        const answeredBy = state.messages.findLast(({ isUserMessage }) => isUserMessage)?.localId;
        changeMessage(state, payload.messageId, { hideChips: true, answeredBy });
      },
      prepare: prepareAutoBatched<{ messageId?: string }>(),
    },
    toggleHideMessage: {
      reducer: (state, { payload }: PayloadAction<{ messageId: string; hideMessage: boolean }>) =>
        changeMessage(state, payload.messageId, { hideMessage: payload.hideMessage }),
      prepare: prepareAutoBatched<{ messageId: string; hideMessage: boolean }>(),
    },
    markMessageAudioAsPlayed: {
      reducer: (state, { payload }: PayloadAction<{ id: string }>) => changeMessage(state, payload.id, { alreadyPlayed: true }),
      prepare: prepareAutoBatched<{ id: string }>(),
    },

    // Cards, transfers and broadcasts
    cardManagementRequest: (state, { payload }: PayloadAction<CardManagementRequest>) => {
      // What was confirmed may be done, whatever becomes of the answer.
      const sent = payload.security !== undefined;
      messageRequest(state, createUserMessage(payload.sentText, { localId: payload.localId, sent }));
      state.transactional.sourceAccount = payload.sourceAccount ?? state.transactional.sourceAccount;
      state.transactional.cardId = payload.cardId ?? state.transactional.cardId;
      if (payload.failureTexts) openConfirmation(state, payload.localId, payload.failureTexts);
    },
    cardManagementSuccess: (state, { payload }: PayloadAction<CardManagementReply & { localSentMessageId: string; isAside?: boolean }>) => {
      const { component, currentFlow, ...answer } = payload;
      const isLateOutcome = answer.isAside && answer.localSentMessageId in (state.transactional.openConfirmations ?? {});
      if (!isLateOutcome) state.transactional.currentFlow = currentFlow;
      messageSuccess(state, { ...answer, messages: createBotMessages(component) });
    },
    cardManagementFailure: fail,
    getTransferManagementOperationRequest: (state, { payload: { localId, action } }: PayloadAction<Turn<MessageAction>>) =>
      messageRequest(state, createUserMessage(action.payload ?? '', { localId, isNewMessage: false })),
    getTransferManagementOperationSuccess: (
      state,
      { payload }: PayloadAction<TransferManagementReply & { localSentMessageId: string }>,
    ) => {
      const { component, ...answer } = payload;
      messageSuccess(state, { ...answer, sentMessageId: uuid(), messages: createBotMessages(component) });
    },
    getTransferManagementOperationFailure: fail,
    getBroadcastMessages: (state, _action: PayloadAction<{ broadcastLabel: string; cancelOperationLabel?: string }>) =>
      messageRequest(state),
    decrementTotalBroadcastMessages: (state) => {
      if (state.totalBroadcastMessages !== undefined) state.totalBroadcastMessages = Math.max(0, state.totalBroadcastMessages - 1);
    },
  },
});

export const ChatbotActions = chatbotSlice.actions;
export const ChatbotReducer = chatbotSlice.reducer;
