import type { Worker } from '#effects/worker.ts';
import type { Action } from 'redux';
import { call, race, take } from 'redux-saga/effects';

/** Whether what happens concerns a request. */
type Concerns<Request> = (event: Action, request: Request) => boolean;

const takeEvent = <Request>(concerns: Concerns<Request>, request: Request) => take((event: Action) => concerns(event, request));

/** Ends a worker whose answer is of no use any more: one that still comes is dropped. */
export const until =
  <Request>(isOver: Concerns<Request>) =>
  <A extends Request>(worker: (action: A) => Worker) =>
    function* (action: A): Worker {
      yield race([call(worker, action), takeEvent(isOver, action)]);
    };

/** Starts a worker again whenever something changes meanwhile: an answer on its way may not know of it. */
export const restartOn =
  <Request>(isChange: Concerns<Request>) =>
  <A extends Request>(worker: (action: A) => Worker) =>
    function* (action: A): Worker {
      let change: unknown;
      do {
        [, change] = (yield race([call(worker, action), takeEvent(isChange, action)])) as unknown[];
      } while (change);
    };
