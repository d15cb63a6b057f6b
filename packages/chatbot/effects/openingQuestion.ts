import { call, describeFailure, raceWithTimeout, type Worker } from '@vantor/core/effects';
import { isEmptyObject } from 'es-toolkit';
import { call as run, put, take } from 'redux-saga/effects';
import { v4 as uuid } from 'uuid';
import { ActionFlowTypeModelEnum } from '#enums/ActionFlowTypeModelEnum.ts';
import { ActionTypeEnum } from '#enums/ActionTypeEnum.ts';
import type { MessageAction } from '#messages/index.ts';
import { CBService } from '#service/CBService.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import type { ChatInitialContext } from '#state/ChatbotState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { selectHasContext } from '#state/selectors.ts';
import { select } from './select.ts';

/** Milliseconds for which the question waits to hear what became of a confirmation. */
const PATIENCE = 3000;

/** A conversation that has yet to begin is begun by the question itself. */
const selectIsToldAll = ({ appState: { chatbot } }: ChatbotRootState) =>
  chatbot.conversationId === undefined || isEmptyObject(chatbot.transactional.openConfirmations ?? {});

function* untilToldAll(): Worker {
  while (!(yield* select(selectIsToldAll))) yield take();
}

/** What was left open would take the question for its answer. The question comes all the same if it can't be ended. */
function* endContext(label: string): Worker {
  const localId = uuid();
  yield put(ChatbotActions.leaveOperation({ localId }));
  try {
    const { messages } = yield* call(
      CBService.processAction,
      { action: { type: ActionFlowTypeModelEnum.CloseConversationalContext, label } },
      true,
    );
    yield put(ChatbotActions.clearConversationalContext());
    yield put(ChatbotActions.clearOperationID());
    yield put(ChatbotActions.pushNewBotMessage({ components: messages.map(({ component }) => component) }));
  } catch (error) {
    console.log('Error ending the context', describeFailure(error));
    yield put(ChatbotActions.sendActionFailure({ localId }));
  }
}

const toAction = ({ contextBlockId: payload, contextMessage }: ChatInitialContext): MessageAction =>
  payload ? { type: ActionTypeEnum.Linked, payload, label: contextMessage } : { type: ActionTypeEnum.Text, payload: contextMessage };

/** Asks what the host wants to talk about, once nothing else is open. */
export function* handleSendInitialContext({ payload }: ReturnType<typeof ChatbotActions.sendInitialContextRequest>): Worker {
  yield* raceWithTimeout(run(untilToldAll), PATIENCE);
  if (yield* select(selectHasContext)) yield* endContext(payload.exitMessage);
  const question = yield* select(({ appState }) => appState.chatbot.initialContext);
  if (!question) return;
  yield put(ChatbotActions.sendMessageRequest({ localId: uuid(), action: toAction(question) }));
  yield put(ChatbotActions.cleanInitialContext());
}
