import { getRefusal } from '#errors/getRefusal.ts';
import { toErrorRecord } from '#errors/HubErrorRecord.ts';
import { compact } from 'es-toolkit';
import type { Action } from 'redux';
import { call as callEffect, type Effect, put, select as selectEffect } from 'redux-saga/effects';

export type Worker<Result = void> = Generator<Effect, Result, unknown>;

// `yield*` of these tells the type of what comes back; a bare `yield` doesn't.
export function* call<Args extends unknown[], Result>(task: (...args: Args) => Promise<Result>, ...args: Args): Worker<Result> {
  return (yield callEffect(task, ...args)) as Result;
}

/** Each flow makes its own `select`, which knows the flow's part of the state. */
export const createSelect = <RootState>() =>
  function* <Result>(selector: (state: RootState) => Result): Worker<Result> {
    return (yield selectEffect(selector)) as Result;
  };

/** What may be told of a failure. */
export const describeFailure = (error: unknown) => toErrorRecord(getRefusal(error) ?? error);

export interface Reading<Request, Reply> {
  read: (request: Request) => Promise<Reply>;
  success: (reply: Reply, request: Request) => Action;
  failure: (request: Request) => Action;
  /** Comes before the failure in the console. */
  message?: string;
}

/** The usual worker: calls the service once and tells the store what came of it. */
export const createReader = <Request, Reply>({ read, success, failure, message }: Reading<Request, Reply>) =>
  function* ({ payload }: { payload: Request }): Worker {
    try {
      const reply = yield* call(read, payload);
      yield put(success(reply, payload));
    } catch (error) {
      console.log(...compact([message, describeFailure(error)]));
      yield put(failure(payload));
    }
  };
