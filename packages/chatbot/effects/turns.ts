import { call, describeFailure, detach, type Worker } from '@vantor/core/effects';
import { put } from 'redux-saga/effects';
import { ActionFlowTypeModelEnum } from '#enums/ActionFlowTypeModelEnum.ts';
import type { UIComponentTypeEnum } from '#enums/UIComponentTypeEnum.ts';
import type { ActionRequest, ConversationMessage, ConversationResponse, FlowAction, MessageAction } from '#messages/index.ts';
import { messageKinds } from '#messages/messageKinds.ts';
import { CBService } from '#service/CBService.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { findLatestComponent } from '#state/findLatestComponent.ts';
import { isWaiting, type TurnSuccess } from '#state/messages.ts';
import { findOpenForm, findPanelMessage, isForm, isPanelMessage } from '#state/panelMessages.ts';
import { confirmOperation } from './confirmations.ts';
import { handleNativeRedirect } from './handleNativeRedirect.ts';
import { followHumanFallback, isHumanFallback } from './humanFallback.ts';
import { endingLoading, noticeLeaving, untilReset } from './policies.ts';
import { select } from './select.ts';
import { takeTurn } from './takeTurn.ts';

type ActionOf<Name extends keyof typeof ChatbotActions> = ReturnType<(typeof ChatbotActions)[Name]>;

export function* handleStartConversation(): Worker {
  try {
    const pushNotificationsActive = yield* select(({ appState }) => appState.chatbot.pushNotificationsActive);
    const reply = yield* call(CBService.startConversation, { settings: { pushNotificationsActive } });
    yield put(ChatbotActions.startConversationSuccess(reply));
  } catch {
    yield put(ChatbotActions.startConversationFailure()); // the service has told why
  }
}

/** These offer something else to talk about. */
const TOPICS = new Set<UIComponentTypeEnum>(['Shortcuts', 'ButtonStructure']);
/** Whether a message asks for more, or leads to the contacts or the host's screen by itself. */
const leadsOn = (message: Pick<ConversationMessage, 'component'>): boolean => {
  const { uiComponentType } = message.component;
  return isForm(message) || messageKinds[uiComponentType] === 'redirect' || (isPanelMessage(message) && !TOPICS.has(uiComponentType));
};
const isNextStep = ({ conversationalContext, messages }: ConversationResponse): boolean =>
  Boolean(conversationalContext) || messages.some(leadsOn);

/** Tells the assistant what the customer says. A call-back that was asked for so is followed from then on. */
function* processMessage(action: MessageAction): Worker<TurnSuccess> {
  const { reply, isLate, hasLeft } = yield* noticeLeaving(
    takeTurn(() => CBService.processMessage({ action })),
    (answer) => isNextStep(answer.reply),
  );
  if (!isLate && !hasLeft) yield put(ChatbotActions.clearOperationID());
  if (isHumanFallback(reply)) yield* detach(untilReset(endingLoading(followHumanFallback)), reply);
  // Whoever has left an operation meanwhile isn't led on to its next step, but hears what was done.
  return hasLeft ? { isAside: true } : { ...reply, isAside: isLate };
}

function* handleSendMessage({ payload: { localId, action } }: ActionOf<'sendMessageRequest'>): Worker {
  try {
    const reply = yield* processMessage(action);
    yield put(ChatbotActions.sendMessageSuccess({ ...reply, localSentMessageId: localId }));
  } catch (error) {
    console.log('Error fetching sendMessage', describeFailure(error));
    yield put(ChatbotActions.sendMessageFailure({ localId }));
  }
}

function* handleResendMessage({ payload: { localId } }: ActionOf<'resendMessageRequest'>): Worker {
  try {
    const messages = yield* select(({ appState }) => appState.chatbot.messages);
    const turn = messages.findLast((message) => message.localId === localId);
    if (turn && !isWaiting(turn)) return; // asked for twice
    if (!turn?.pendingAction) throw new Error('Nothing to send again');
    const reply = yield* processMessage(turn.pendingAction);
    yield put(ChatbotActions.resendMessageSuccess({ ...reply, localSentMessageId: localId }));
  } catch {
    yield put(ChatbotActions.resendMessageFailure({ localId })); // the service has told why
  }
}

/** A message goes out, for the first time or again. */
export const handleMessage = (action: ActionOf<'sendMessageRequest' | 'resendMessageRequest'>): Worker =>
  ChatbotActions.sendMessageRequest.match(action) ? handleSendMessage(action) : handleResendMessage(action);

/** What of an action the service is told: a redirect's target is the host's matter. */
const toActionRequest = (action: FlowAction): ActionRequest => {
  if ('nativeRedirect' in action) return { action: { type: action.type, label: action.label } };
  if (!('returnToAssistant' in action)) return { action };
  const { conversationId, ...returnToAssistant } = action.returnToAssistant;
  return { action: { ...action, returnToAssistant }, conversationId, operationId: returnToAssistant.notificationId };
};

type Authentication = Extract<FlowAction, { type: 'Authentication' }>;
const authenticate = (localId: string, { failureTexts, operationId, ...action }: Authentication) =>
  detach(confirmOperation<ConversationResponse>, {
    localId,
    send: (onLeft) => CBService.processAction({ action, operationId }, true, onLeft),
    failureTexts,
    toReply: (component) => ({ messages: [{ component }] }),
    toAction: ({ conversationId, ...reply }, isAside) =>
      ChatbotActions.sendActionSuccess({
        ...reply,
        conversationId: isAside ? undefined : conversationId,
        localSentMessageId: localId,
        isAside,
      }),
  });

const selectContextType = ({ appState }: ChatbotRootState) => appState.chatbot.chatContext.type;
/** Whether the conversation is still about that, and asks for nothing that has come since. */
const selectIsStillAbout =
  (context?: string) =>
  ({ appState: { chatbot } }: ChatbotRootState): boolean =>
    context !== undefined && context === chatbot.chatContext.type && !findPanelMessage(chatbot.messages) && !findOpenForm(chatbot.messages);
const selectTransfer = ({ appState }: ChatbotRootState) => findLatestComponent(appState.chatbot.messages, 'SetupMoneyTransfer');

export function* handleSendAction({ payload: { localId, action } }: ActionOf<'sendActionRequest'>): Worker {
  if ('authentication' in action) {
    yield* authenticate(localId, action);
    return;
  }
  try {
    const transfer = yield* select(selectTransfer);
    const context = yield* select(selectContextType);
    // What is only noted answers no question, and the conversation goes on without it.
    const isNote = action.type === ActionFlowTypeModelEnum.SaveToHistory;
    const send = () => CBService.processAction(toActionRequest(action), isNote);
    const { reply, isLate } = isNote ? { reply: yield* call(send), isLate: true } : yield* takeTurn(send);
    // Leaving ends what was left, however late the answer, but nothing that has begun since.
    const isEnd = action.type === ActionFlowTypeModelEnum.CloseConversationalContext && (yield* select(selectIsStillAbout(context)));
    const isAside = isLate && !isEnd;
    if (action.type === 'MoneyTransfer' && (yield* select(selectTransfer)) !== transfer) {
      // The host's screen would open with the amount of the transfer that the customer has begun since.
      yield put(ChatbotActions.sendActionSuccess({ localSentMessageId: localId, isAside: true }));
      return;
    }
    if (!isAside) yield put(ChatbotActions.clearOperationID());
    yield put(ChatbotActions.sendActionSuccess({ ...reply, localSentMessageId: localId, isAside }));
  } catch (error) {
    console.log(describeFailure(error));
    yield put(ChatbotActions.sendActionFailure({ localId }));
    return;
  }
  yield* handleNativeRedirect(action);
}
