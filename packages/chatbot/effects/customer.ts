import { call, createReader, describeFailure, type Worker } from '@vantor/core/effects';
import { ErrorHub, ErrorTopic } from '@vantor/core/errors';
import { InterfaceActions } from '@vantor/core/state';
import { put } from 'redux-saga/effects';
import { CBService } from '#service/CBService.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { select } from './select.ts';

const AGREED = { isEnrolled: true, acceptedLastTermsAndConditions: true };
const selectHasAgreed = ({ appState: { chatbot } }: ChatbotRootState) =>
  chatbot.isEnrolled === true && chatbot.acceptedLastTermsAndConditions === true;

/** Without the customer's data there is no assistant: a failure ends the flow. */
export function* handleGetInitialContext(): Worker {
  const isEnrolled = yield* select(({ appState }) => appState.chatbot.isEnrolled);
  const hadAgreed = yield* select(selectHasAgreed);
  if (!isEnrolled) yield put(InterfaceActions.showLoading());
  try {
    const reply = yield* call(CBService.getUserData);
    const hasAgreedSince = !hadAgreed && (yield* select(selectHasAgreed));
    yield put(ChatbotActions.getInitialContextSuccess({ ...reply, ...(hasAgreedSince && AGREED) }));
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
