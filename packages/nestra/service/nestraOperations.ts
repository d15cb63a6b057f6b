import { createOperations } from '@vantor/core/answers';
import { Environment } from '@vantor/core/config';
import { unknown } from 'valibot';
import * as mocks from './mockedAnswers.ts';
import { nestraOperationKeys as keys } from './nestraOperationKeys.ts';
import * as replies from './replies/index.ts';

const { ENVIRONMENT, INT_SERVICES_IN_QA, APIM_SUBSCRIPTION_KEY, NESTRA_APIM_SUBSCRIPTION_KEY } = Environment;

const operation = createOperations({
  endpoint: Environment.NESTRA_SERVER_BASE_URL,
  accept: Environment.NESTRA_APIM_ACCEPT_HEADER,
  subscriptionKey: ENVIRONMENT === 'quality' && INT_SERVICES_IN_QA ? NESTRA_APIM_SUBSCRIPTION_KEY : APIM_SUBSCRIPTION_KEY,
});

/** Nobody reads the answer. */
const unread = unknown();
const done = { success: true, status: 'OK' } as const;

/** The server's own names, whatever their case. */
export const nestraOperations = {
  // The customer
  [keys.GET_INIT_OPERATION]: operation('Init', replies.initReply, mocks.mockedInitOperation),
  [keys.GET_VALIDATE_CUSTOMER_OPERATION]: operation('ValidateCustomer', replies.validateCustomerReply, {
    personDataValidationStatus: 'None',
  }),
  [keys.GET_RESOURCES]: operation('GetResources', unread),
  [keys.GET_FAQS]: operation('GetFaqs', replies.faqsReply, {}),
  [keys.GET_DOCUMENT]: operation('GetDocument', replies.documentReply, { base64Document: '' }),
  [keys.SET_DOCUMENT_AS_ACCEPTED]: operation('SetDocumentAsAccepted', replies.acceptedDocumentReply, {
    documentsStatus: [{ accepted: true }],
  }),
  [keys.SUBSCRIBE_SERVICE]: operation('SubscribeService', replies.outcomeReply, done),
  [keys.ALIAS_AUTHENTICATION_TYPE]: operation('AliasAuthenticationType', replies.authenticationTypeReply, { authenticationType: 'None' }),
  [keys.ALIAS_AUTHENTICATION_MESSAGE]: operation('AliasAuthenticationMessage', replies.authenticationMessageReply, {}),
  [keys.LOG_ACTIVITY]: operation('LogActivity', unread),
  [keys.GET_FEEDBACK_CHIPS]: operation('GetFeedbackChips', replies.feedbackChipsReply, {}),
  [keys.SEND_FEEDBACK]: operation('sendfeedback', unread),

  // Vaults
  [keys.GET_DASHBOARD]: operation('GetDashboard', replies.dashboardReply, mocks.mockedDashboard),
  [keys.GET_VAULT_LIST]: operation('GetVaultList', replies.vaultListReply, { data: mocks.mockedDashboard.vaults }),
  [keys.GET_VAULT_EVENTS]: operation('GetVaultEvents', replies.vaultEventsReply, mocks.mockedEvents),
  [keys.GET_CATEGORIES]: operation('GetCategories', replies.categoriesReply, mocks.mockedCategories),
  [keys.GET_AVERAGE_MONTHLY_EXPENSES]: operation('GetAverageMonthlyExpenses', replies.averageMonthlyExpensesReply, {}),
  [keys.CREATE_VAULT]: operation('CreateVault', replies.createVaultReply, { vaultId: 2 }),
  [keys.EDIT_VAULT]: operation('EditVault', replies.successReply, done),
  [keys.CLOSE_VAULT]: operation('CloseVault', replies.closeVaultReply, {}),
  [keys.SORT_VAULTS]: operation('SortVaults', replies.successReply, done),
  [keys.CONFIGURE_EMERGENCY_FUND]: operation('ConfigureEmergencyFund', replies.successReply, done),
  [keys.IMAGE_UPLOAD]: operation('ImageUpload', replies.imageUploadReply, { imageId: '1' }),
  [keys.IMAGE_DOWNLOAD]: operation('ImageDownload', replies.imageDownloadReply, {}),
  [keys.DISCLAIMERS]: operation('disclaimers', replies.disclaimersReply, {}),

  // Money that moves once
  [keys.INIT_TRANSFER_CONTEXT]: operation('InitTransferContext', replies.transferContextReply, {}),
  [keys.TRANSFER_AMOUNT_SUGGESTIONS]: operation('TransferAmountSuggestions', replies.amountSuggestionsReply, {}),
  [keys.EXECUTE_TRANSFER_SIMULATION]: operation('ExecuteTransferSimulation', replies.transferSimulationReply, mocks.mockedTransfer),
  [keys.EXECUTE_TRANSFER]: operation('ExecuteTransfer', replies.executeTransferReply, done),
  [keys.SEND_TRANSFER_PROOF]: operation('SendTransferProof', replies.documentReply, { base64Document: '' }),

  // Rules
  [keys.CALCULATE_SUGGESTIONS]: operation('CalculateSuggestions', replies.suggestionsReply, {}),
  [keys.SCHEDULE_TRANSFER_SIMULATION]: operation('ScheduleTransferSimulation', replies.scheduleSimulationReply, { information: {} }),
  [keys.SCHEDULE_TRANSFER]: operation('CreateRecurringScheduleTransfer', replies.outcomeReply, done),
  [keys.INIT_CHANGE_SCHEDULE_TRANSFER]: operation('InitChangeRecurringScheduleTransfer', replies.successReply, done),
  [keys.CHANGE_RECURRING_SCHEDULE_TRANSFER]: operation('ChangeRecurringScheduleTransfer', replies.outcomeReply, done),
  [keys.CANCEL_RECURRING_SCHEDULE_TRANSFER]: operation('CancelRecurringScheduleTransfer', replies.outcomeReply, done),
};
