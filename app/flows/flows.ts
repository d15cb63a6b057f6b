import { CBService, ChatbotFlow, ChatbotReducer, ChatbotSagas, storedChatbotFields } from '@vantor/chatbot';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { NativeAppFlow } from '@vantor/core/config';
import { defineFlow } from '@vantor/core/flow';
import { DmmFlow, DmmOfflineModal, DMMReducer, DMMSagas, DMMService } from '@vantor/dmm';
import { NestraFlow, NestraReducer, NestraSagas, NestraService } from '@vantor/nestra';
import { ErrorBoundaryModalNestra } from '@vantor/nestra/errors';
import { storedNestraFields } from '@vantor/nestra/state';

/** All that the application knows of the flows but for their texts: a record each, under the name of its state. */
export const flows = {
  dmm: defineFlow({
    Component: DmmFlow,
    codes: [
      NativeAppFlow.DMM,
      NativeAppFlow.DMM_ACCOUNT_AGGREGATION,
      NativeAppFlow.DMM_DETAILS,
      NativeAppFlow.DMM_ASSIGN_CATEGORY,
      NativeAppFlow.DMM_ASSIGN_TAGS,
      NativeAppFlow.DMM_BUDGET_DETAIL,
    ],
    reducer: DMMReducer,
    effects: DMMSagas,
    OfflineModal: DmmOfflineModal,
    service: DMMService,
  }),
  chatbot: defineFlow({
    Component: ChatbotFlow,
    codes: [NativeAppFlow.CHATBOT],
    reducer: ChatbotReducer,
    stored: storedChatbotFields,
    effects: ChatbotSagas,
    leave: () => NativeBridgeNavigation.dismiss(),
    service: CBService,
  }),
  nestra: defineFlow({
    Component: NestraFlow,
    codes: [NativeAppFlow.NESTRA, NativeAppFlow.NESTRA_MANAGE_GOAL],
    reducer: NestraReducer,
    stored: storedNestraFields,
    effects: NestraSagas,
    ErrorModal: ErrorBoundaryModalNestra,
    service: NestraService,
  }),
};
