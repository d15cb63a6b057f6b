import { call, describeFailure, type Worker } from '@vantor/core/effects';
import { waitForService } from '@vantor/core/reads';
import { delay, put } from 'redux-saga/effects';
import { ActionFlowTypeModelEnum } from '#enums/ActionFlowTypeModelEnum.ts';
import type { UIComponentTypeEnum } from '#enums/UIComponentTypeEnum.ts';
import type { ActionRequest, ComponentOf, ConversationResponse } from '#messages/index.ts';
import { CBService } from '#service/CBService.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';

/** How long to wait when the service doesn't say. */
const POLLING_INTERVAL = 5000;

const findComponent = <Type extends UIComponentTypeEnum>({ messages }: ConversationResponse, type: Type) =>
  messages.map(({ component }) => component).find((component): component is ComponentOf<Type> => component.uiComponentType === type);

const findNextRequest = (answer: ConversationResponse) => findComponent(answer, 'NextRequest')?.nextRequest;

/** The customer has asked for a person: the answer says how to follow the call-back. */
export const isHumanFallback = (answer: ConversationResponse): boolean =>
  findNextRequest(answer)?.action === ActionFlowTypeModelEnum.HumanFallbackStatus;

/** Whoever waits for a call may lose the network meanwhile: then the status is asked for again. */
function* askStatus(request: ActionRequest): Worker<ConversationResponse> {
  const start = Date.now();
  for (;;) {
    try {
      return yield* call(CBService.processAction, request, true);
    } catch (error) {
      console.error('ClickToCallStatus Error', describeFailure(error));
    }
    yield* waitForService(start);
  }
}

/** Polls how the call-back stands until the service has nothing more to wait for; only its last answer is shown. */
export function* followHumanFallback(start: ConversationResponse): Worker {
  const { operationId } = start;
  const workItemId = findComponent(start, 'HumanFallBack')?.humanFallBack?.workItemId;
  const interval = findNextRequest(start)?.nextRequestInMilliseconds || POLLING_INTERVAL;
  const action = { type: ActionFlowTypeModelEnum.HumanFallbackStatus, humanFallbackStatus: { workItemId, operationId } };
  let answer = yield* askStatus({ action, operationId });
  for (let next = findComponent(answer, 'NextRequest'); next; next = findComponent(answer, 'NextRequest')) {
    yield delay(next.nextRequest?.nextRequestInMilliseconds || interval);
    answer = yield* askStatus({ action, operationId });
  }
  yield put(ChatbotActions.sendActionSuccess({ ...answer, isAside: true }));
}
