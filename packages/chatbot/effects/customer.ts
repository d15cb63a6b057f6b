import { call, createReader, describeFailure, type Worker } from '@vantor/core/effects';
import { ErrorHub, ErrorTopic } from '@vantor/core/errors';
import { InterfaceActions } from '@vantor/core/state';
import { put } from 'redux-saga/effects';
import { CBService } from '#service/CBService.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import type { ChatbotState } from '#state/ChatbotState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { select } from './select.ts';

const AGREED = { isEnrolled: true, acceptedLastTermsAndConditions: true };
const hasAgreed = ({ isEnrolled, acceptedLastTermsAndConditions }: ChatbotState) =>
  isEnrolled === true && acceptedLastTermsAndConditions === true;
const selectCustomer = ({ appState }: ChatbotRootState) => appState.chatbot;

/** Without the customer's data there is no assistant: a failure ends the flow. */
export function* handleGetInitialContext(): Worker {
  const before = yield* select(selectCustomer);
  if (!before.isEnrolled) yield put(InterfaceActions.showLoading());
  try {
    const reply = yield* call(CBService.getUserData);
    // What the customer has decided since is newer than the answer.
    const now = yield* select(selectCustomer);
    const settings = now.settings === before.settings ? reply.settings : now.settings;
    const hasAgreedSince = !hasAgreed(before) && hasAgreed(now);
    yield put(ChatbotActions.getInitialContextSuccess({ ...reply, settings, ...(hasAgreedSince && AGREED) }));
  } catch (error) {
    const failure = describeFailure(error);
    console.error('Error fetching getUserData', failure);
    ErrorHub.postError(ErrorTopic.FATAL, failure, error);
    yield put(ChatbotActions.getInitialContextFailure());
  }
}

export const handleUpdateSettings = createReader({
  read: CBService.updateSettings,
  success: ChatbotActions.updateSettingsSuccess,
  failure: () => ChatbotActions.updateSettingsFailure(),
  message: 'Error fetching updateSettings',
});
