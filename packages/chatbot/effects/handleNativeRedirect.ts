import { getRedirectModule } from '@vantor/core/bridges';
import { describeFailure, type Worker } from '@vantor/core/effects';
import { delay } from 'redux-saga/effects';
import type { FlowAction } from '#messages/index.ts';

/** The customer reads the assistant's answer first. */
const REDIRECT_DELAY = 800;
/** Until the host's screen covers the conversation; the host need not say when. */
const OPENING = 500;

/** Opens the host's screen that an action leads to, if it does. */
export function* handleNativeRedirect(action: FlowAction): Worker {
  if (!('nativeRedirect' in action) || !action.nativeRedirect) return;
  const { type, payload } = action.nativeRedirect;
  yield delay(REDIRECT_DELAY);
  getRedirectModule(type, payload).catch((error: unknown) => console.log('Error redirecting', describeFailure(error)));
  yield delay(OPENING);
}
