import { isAnyOf } from '@reduxjs/toolkit';
import { call, describeFailure, type Worker } from '@vantor/core/effects';
import { waitForActionWhen } from '@vantor/core/state';
import { compact } from 'es-toolkit';
import { call as run, put } from 'redux-saga/effects';
import { v4 as uuid } from 'uuid';
import { ActionFlowTypeModelEnum } from '#enums/ActionFlowTypeModelEnum.ts';
import { BotMessageStatus } from '#enums/BotMessageStatus.ts';
import type { Broadcast } from '#messages/index.ts';
import { CBService } from '#service/CBService.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { isOutcomeOf } from './policies.ts';

const { sendActionRequest, sendActionSuccess, sendActionFailure } = ChatbotActions;

/** Says something for the customer, and goes on when the assistant has answered or can't. */
function* say(type: 'CloseConversationalContext' | 'SaveToHistory', label: string): Worker {
  const localId = uuid();
  yield put(sendActionRequest({ localId, action: { type, label } }));
  yield run(waitForActionWhen, isAnyOf(sendActionSuccess, sendActionFailure), isOutcomeOf(localId));
}

/** One that can't be marked comes once more, and still counts as new. */
function* markAsRead({ broadcastId, conversationId }: Broadcast): Worker {
  const markBroadcastMessages = { messageIds: compact([broadcastId]) };
  const action = { type: ActionFlowTypeModelEnum.MarkBroadcastMessagesAsRead, markBroadcastMessages };
  try {
    if (broadcastId) yield* call(CBService.processAction, { conversationId, action }, true);
    yield put(ChatbotActions.decrementTotalBroadcastMessages());
  } catch (error) {
    console.log('Error marking a broadcast as read', describeFailure(error));
  }
}

/** Shows the next message of the bank's to all customers, and counts it as read. */
export function* handleGetBroadcastMessages({ payload }: ReturnType<typeof ChatbotActions.getBroadcastMessages>): Worker {
  try {
    if (payload.cancelOperationLabel) yield* say('CloseConversationalContext', payload.cancelOperationLabel);
    yield* say('SaveToHistory', payload.broadcastLabel);
    yield put(ChatbotActions.toggleBotLoadingStatus({ botMessageStatus: BotMessageStatus.Loading }));

    const { broadcasts } = yield* call(CBService.getBroadcastMessages);
    const [broadcast] = broadcasts;
    if (!broadcast) {
      yield put(ChatbotActions.decrementTotalBroadcastMessages());
      throw new Error('There is no broadcast');
    }
    yield put(ChatbotActions.sendMessageSuccess({ ...broadcast, isAside: true }));
    yield* markAsRead(broadcast);
  } catch (error) {
    console.log('Error fetching getBroadcastMessages', describeFailure(error));
    yield put(ChatbotActions.sendMessageFailure({ localId: uuid() }));
  }
}
