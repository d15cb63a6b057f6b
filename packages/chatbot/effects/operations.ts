import { createReader, describeFailure, detach, type Worker } from '@vantor/core/effects';
import { put } from 'redux-saga/effects';
import { v4 as uuid } from 'uuid';
import { TransferType } from '#enums/TransferType.ts';
import type { CardManagementReply, CardManagementRequest } from '#messages/index.ts';
import { CBService } from '#service/CBService.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { confirmOperation } from './confirmations.ts';
import { select } from './select.ts';
import { takeTurn } from './takeTurn.ts';

/** A step on cards goes on from the last one. */
export function* handleCardManagement({ payload }: ReturnType<typeof ChatbotActions.cardManagementRequest>): Worker {
  const { failureTexts, ...step } = payload;
  const { localId } = step;
  const { currentFlow, cardId, sourceAccount } = yield* select(({ appState }) => appState.chatbot.transactional);
  const request: CardManagementRequest = { ...step, previousFlow: currentFlow, cardId, sourceAccount };
  const toAction = ({ sentMessageId = uuid(), ...reply }: CardManagementReply, isAside = false) =>
    ChatbotActions.cardManagementSuccess({ ...reply, sentMessageId, localSentMessageId: localId, isAside });
  if (step.security) {
    yield* detach(confirmOperation<CardManagementReply>, {
      localId,
      send: async (onLeft) => CBService.cardManagement(request, true, onLeft),
      failureTexts,
      toReply: (component) => ({ component: [component] }),
      toAction,
    });
    return;
  }
  try {
    const { reply, isLate } = yield* takeTurn(() => CBService.cardManagement(request));
    yield put(toAction(reply, isLate));
  } catch (error) {
    console.error('Error fetching cardManagement', describeFailure(error));
    yield put(ChatbotActions.cardManagementFailure({ localId }));
  }
}

/** None of the receivers was the right one. */
export const handleGetTransferManagementOperation = createReader({
  read: (_turn: { localId: string }) => CBService.getTransferManagement({ transferType: TransferType.NoneOfThese }),
  success: (reply, { localId }) => ChatbotActions.getTransferManagementOperationSuccess({ ...reply, localSentMessageId: localId }),
  failure: ({ localId }) => ChatbotActions.getTransferManagementOperationFailure({ localId }),
  message: 'Error fetching getTransferManagementOperation',
});
