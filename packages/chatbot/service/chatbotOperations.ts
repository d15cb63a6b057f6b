import { createOperations } from '@vantor/core/answers';
import { Environment } from '@vantor/core/config';
import * as replies from '#messages/replies.ts';
import { chatbotOperationKeys as keys } from './chatbotOperationKeys.ts';

const operation = createOperations({
  endpoint: Environment.CHATBOT_SERVER_BASE_URL,
  accept: Environment.CHATBOT_APIM_ACCEPT_HEADER,
  subscriptionKey: Environment.APIM_SUBSCRIPTION_KEY,
});

/** While the services are mocked, the assistant has nothing to say but in conversation. */
export const chatbotOperations = {
  [keys.START_CONVERSATION]: operation('StartConversation', replies.conversationReply, {}),
  [keys.PROCESS_MESSAGE]: operation('ProcessMessage', replies.conversationReply, {}),
  [keys.PROCESS_ACTION]: operation('ProcessAction', replies.conversationReply, {}),
  [keys.GET_TERMS_AND_CONDITIONS_DOCUMENT]: operation('GetTermsAndConditionsDocument', replies.termsReply, {
    termsAndConditionsId: '',
    content: '',
  }),
  [keys.ENROLL_USER]: operation('EnrollUser', replies.acceptanceReply, {}),
  [keys.GET_CHATBOT_HISTORY]: operation('GetChatbotHistory', replies.historyReply, {}),
  [keys.ACCEPT_TERMS_AND_CONDITIONS]: operation('AcceptTermsAndConditions', replies.acceptanceReply, {}),
  [keys.UPDATE_SETTINGS]: operation('UpdateSettings', replies.settings, {}),
  [keys.GET_USER_DATA]: operation('GetUserData', replies.userDataReply, {}),
  [keys.GET_MESSAGE_AUDIO]: operation('GetMessageAudio', replies.messageAudioReply, {}),
  [keys.CARD_MANAGEMENT]: operation('CardManagement', replies.cardManagementReply, {}),
  [keys.CHECK_RECEIVER_HAS_MBWAY]: operation('CheckReceiverMbWay', replies.receiverHasMbWayReply, {}),
  [keys.TRANSFER_MANAGEMENT_OPERATION]: operation('TransferManagement', replies.transferManagementReply, {}),
  [keys.CHECK_IS_VALID_TRANSFER_SIMULATION]: operation('TransferManagement', replies.transferManagementReply, {}),
  [keys.GET_BROADCAST_MESSAGES]: operation('GetBroadcastMessages', replies.broadcastsReply, {}),
};
