import type { Worker } from '@vantor/core/effects';
import { InterfaceActions } from '@vantor/core/state';
import { call, put, race, take } from 'redux-saga/effects';
import { ChatbotActions } from '#state/chatbotSlice.ts';

/** For what belongs to the conversation: an answer that is still due when it starts anew stays out of the new one. */
export const untilReset = <Args extends unknown[]>(worker: (...args: Args) => Worker) =>
  function* (...args: Args): Worker {
    yield race([call(worker, ...args), take(ChatbotActions.resetConversation.match)]);
  };

/** Lowers the global loader at the end, whatever the end is. */
export const endingLoading = <Args extends unknown[]>(worker: (...args: Args) => Worker) =>
  function* (...args: Args): Worker {
    try {
      yield* worker(...args);
    } finally {
      yield put(InterfaceActions.hideLoading());
    }
  };
