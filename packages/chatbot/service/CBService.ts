/*
 * Builds the requests to the assistant's back end, adding what the caller needn't know: the ids of
 * the open conversation and the metadata. The ids are read from the store at the moment of the
 * call, so a request follows the conversation that is open then. Every request to the service
 * passes through `#call`, which hands it to `call` of the base class; `#callSilently` differs only
 * in skipping the error. In a debug build with mocks, messages and actions are answered locally
 * instead.
 */
import { type Operation, readLateAnswer, ServiceClient } from '@vantor/core/answers';
import { Environment } from '@vantor/core/config';
import { noop } from 'es-toolkit';
import type { GenericSchema, InferOutput } from 'valibot';
import { ActionFlowTypeModelEnum } from '#enums/ActionFlowTypeModelEnum.ts';
import type * as Requests from '#messages/requests.ts';
import type { CardManagementReply, ChatbotSettings, ConversationResponse } from '#messages/replies.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { answerWithoutService } from './answerWithoutService.ts';
import { chatbotOperationKeys as keys } from './chatbotOperationKeys.ts';
import { chatbotOperations as operations } from './chatbotOperations.ts';

/**
 * Both flags are needed, and they are read once, when the module loads. Only `processMessage` and
 * `processAction` look at it; the other methods call the service regardless.
 */
const isWithoutService = Environment.RN_DEBUG && Environment.USE_API_MOCKS;

/** The one door to the assistant's back end. Every method rejects with the failure, once that is reported. */
class ChatbotServiceClient extends ServiceClient<ChatbotRootState> {
  // The conversation
  startConversation = (request: Requests.StartRequest) => this.#call(operations[keys.START_CONVERSATION], request);
  /**
   * The ids come after the spread, so they override any in the request: a message can't be sent to
   * another conversation, whereas an action can.
   */
  processMessage = async (request: Requests.MessageRequest) =>
    isWithoutService
      ? answerWithoutService(request)
      : this.#callSilently(operations[keys.PROCESS_MESSAGE], {
          ...request,
          conversationId: this.getConversationID(),
          operationId: this.#operationId,
        });
  /**
   * With `skipError` a failure is only logged: the conversation goes on without the answer. With `onLeft` the action goes on when the
   * conversation closes, and its answer comes there.
   */
  processAction = async (
    { conversationId, operationId, ...request }: Requests.ActionRequest,
    skipError = false,
    onLeft?: (answer: Promise<ConversationResponse>) => void,
  ) =>
    isWithoutService
      ? answerWithoutService(request)
      : this.#call(
          operations[keys.PROCESS_ACTION],
          {
            ...request,
            conversationId: conversationId ?? this.getConversationID(),
            operationId: operationId ?? this.#operationId,
          },
          skipError,
          onLeft,
        );
  /** Only for the customer's own history: no answer is awaited, and a failure is nobody's matter. */
  noteInHistory = (label: string): void => {
    // It names no ids, so the note goes to the open conversation. `skipError` doesn't stop the
    // promise from rejecting; without the `catch` a failure would be an unhandled rejection.
    this.processAction({ action: { type: ActionFlowTypeModelEnum.SaveToHistory, label } }, true).catch(noop);
  };
  getMessageAudio = (request: { messageId: string }) => this.#callSilently(operations[keys.GET_MESSAGE_AUDIO], request);
  /**
   * The only thing asked with is the open conversation's id, which is undefined as long as there
   * is none.
   */
  getBroadcastMessages = () => this.#call(operations[keys.GET_BROADCAST_MESSAGES], { conversationId: this.getConversationID() });
  getHistory = (request: Requests.HistoryRequest) => this.#call(operations[keys.GET_CHATBOT_HISTORY], request);

  // The customer
  getUserData = () => this.#callSilently(operations[keys.GET_USER_DATA]);
  updateSettings = (settings: ChatbotSettings) => this.#call(operations[keys.UPDATE_SETTINGS], settings);
  getTermsAndConditionsDocument = () => this.#call(operations[keys.GET_TERMS_AND_CONDITIONS_DOCUMENT], { value: {} });
  enrollUser = (request: Requests.TermsRequest) => this.#call(operations[keys.ENROLL_USER], request);
  acceptTermsAndConditions = (request: Requests.TermsRequest) => this.#call(operations[keys.ACCEPT_TERMS_AND_CONDITIONS], request);

  // Cards and transfers
  cardManagement = (request: Requests.CardManagementRequest, skipError = false, onLeft?: (answer: Promise<CardManagementReply>) => void) =>
    this.#call(operations[keys.CARD_MANAGEMENT], { ...request, conversationId: this.getConversationID() }, skipError, onLeft);
  checkReceiverHasMBWay = (request: { telephones: string[] }) => this.#call(operations[keys.CHECK_RECEIVER_HAS_MBWAY], request);
  getTransferManagement = (request: { transferType: 'NoneOfThese' }) => this.#call(operations[keys.TRANSFER_MANAGEMENT_OPERATION], request);
  checkIsValidTransferSimulation = (request: Requests.SimulationRequest) =>
    this.#call(operations[keys.CHECK_IS_VALID_TRANSFER_SIMULATION], { ...request, conversationId: this.getConversationID() });

  /**
   * An empty id becomes undefined, and JSON leaves undefined keys out, so the request then carries
   * no conversation id rather than an empty one. The same goes for a client that has no store yet.
   */
  getConversationID = (): string | undefined => this._store?.getState().appState.chatbot.conversationId || undefined;

  /**
   * Unlike the conversation's id, this one is passed on as it stands in the store, even if empty.
   */
  get #operationId(): string | undefined {
    return this._store?.getState().appState.chatbot.transactional.operationId;
  }

  /** A failure ends the flow. */
  #call<Reply extends GenericSchema<unknown, unknown>>(
    operation: Operation<Reply>,
    request?: object,
    skipError = false,
    onLeft?: (answer: Promise<InferOutput<Reply>>) => void,
  ) {
    // The metadata comes last and replaces whatever the caller put under that key. Without a
    // request, as in `getUserData`, it is all that is sent.
    const payload = { ...request, metadata: this.getZvlMetaDataV2() };
    // The late answer arrives untyped, so it goes through `readLateAnswer` with the operation's
    // own reply schema before the caller gets it. Without `onLeft` this stays undefined.
    const leave = onLeft && ((answer: Promise<unknown>) => onLeft(readLateAnswer(operation.reply, answer)));
    return this.call({ operation, payload, skipError, onLeft: leave });
  }

  /** A failure is only logged. */
  #callSilently<Reply extends GenericSchema<unknown, unknown>>(operation: Operation<Reply>, request?: object) {
    // The promise still rejects, so a caller has to handle the failure just as with `#call`.
    return this.#call(operation, request, true);
  }
}

/**
 * One client for all who import it, so the store given to `setStore` counts for each of them.
 * Until then both ids are undefined. The request methods are arrow functions in fields and keep
 * their `this` when passed on by themselves.
 */
export const CBService = new ChatbotServiceClient();
