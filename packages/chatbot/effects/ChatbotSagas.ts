import { every, latest, runWorkers, type Worker } from '@vantor/core/effects';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { handleGetBroadcastMessages } from './broadcasts.ts';
import { handleOpenConfirmations } from './confirmations.ts';
import { handleGetInitialContext, handleUpdateSettings } from './customer.ts';
import { handleCardManagement, handleGetTransferManagementOperation } from './operations.ts';
import { handleSendInitialContext } from './openingQuestion.ts';
import { endingLoading, endingRedirect, inTurn, untilLeft, untilReset } from './policies.ts';
import { handleMessage, handleSendAction, handleStartConversation } from './turns.ts';

const actions = ChatbotActions;

/** Holds the conversation with the service. */
export function* ChatbotSagas(): Worker {
  yield* runWorkers([
    latest(actions.getInitialContextRequest, endingLoading(handleGetInitialContext)),
    latest(actions.getInitialContextSuccess, handleOpenConfirmations),
    latest(actions.updateSettingsRequest, endingLoading(handleUpdateSettings)),

    latest(actions.sendInitialContextRequest, untilReset(handleSendInitialContext)),
    latest(actions.startConversationRequest, untilReset(handleStartConversation)),
    inTurn([actions.sendMessageRequest, actions.resendMessageRequest], handleMessage),
    every(actions.sendActionRequest, untilReset(endingRedirect(untilLeft(handleSendAction)))),
    latest(actions.cardManagementRequest, untilReset(endingLoading(untilLeft(handleCardManagement)))),
    latest(actions.getTransferManagementOperationRequest, untilReset(endingLoading(handleGetTransferManagementOperation))),
    inTurn([actions.getBroadcastMessages], endingLoading(handleGetBroadcastMessages)),
  ]);
}
