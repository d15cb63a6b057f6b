import { call, describeFailure, type Reading, type Worker } from '#effects/worker.ts';
import { ErrorHub } from '#errors/ErrorHub.ts';
import { ErrorTopic } from '#errors/ErrorTopic.ts';
import { compact } from 'es-toolkit';
import type { Action } from 'redux';
import { put } from 'redux-saga/effects';
import { waitForService } from './waitForService.ts';

interface Request<Payload = unknown> {
  payload: Payload;
}

interface Attempt<A> {
  read: (action: A) => Worker;
  failure: (action: A) => Action;
  /** Comes before the failure in the console. */
  message?: string;
}

/** Tells the store of a read that fails, and makes it again, with a growing backoff, until it works. */
export const untilRead = <A extends Request>({ read, failure, message }: Attempt<A>) =>
  function* (action: A): Worker {
    const start = Date.now();
    for (;;) {
      try {
        yield* read(action);
        return;
      } catch (error) {
        console.log(...compact([message, describeFailure(error)]));
        yield put(failure(action));
      }
      yield* waitForService(start);
    }
  };

/** For what a flow opens with: without it there is nothing to show, and the flow ends. */
export const readOrEndFlow = <A extends Request>({ read, failure, message }: Attempt<A>) =>
  function* (action: A): Worker {
    try {
      yield* read(action);
    } catch (error) {
      const record = describeFailure(error);
      console.log(...compact([message, record]));
      ErrorHub.postError(ErrorTopic.FATAL, record, error);
      yield put(failure(action));
    }
  };

/** The usual worker of what the dashboard and its pages show. */
export const createPersistentReader = <Payload, Reply>({ read, success, failure, message }: Reading<Payload, Reply>) =>
  untilRead({
    *read({ payload }: Request<Payload>) {
      yield put(success(yield* call(read, payload), payload));
    },
    failure: ({ payload }) => failure(payload),
    message,
  });
