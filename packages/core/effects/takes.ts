import type { Action } from 'redux';
import { delay, type Effect, race, takeEvery, takeLatest, takeLeading } from 'redux-saga/effects';
import { describeFailure, type Worker } from './worker.ts';

export type Matcher<A extends Action> = { match: (action: Action) => action is A };

/** A failure that a worker lets through would end every other worker. */
export const guarded = <A extends Action>(worker: (action: A) => Worker) =>
  function* (action: A): Worker {
    try {
      yield* worker(action);
    } catch (error) {
      console.log(`catch error ${action.type} `, describeFailure(error));
    }
  };

/** Each action gets a worker of its own; they run side by side. */
export const every = <A extends Action>({ match }: Matcher<A>, worker: (action: A) => Worker) => takeEvery(match, guarded(worker));

/** A new action ends the worker of the one before. */
export const latest = <A extends Action>({ match }: Matcher<A>, worker: (action: A) => Worker) => takeLatest(match, guarded(worker));

/** While a worker runs, further actions count as answered by it. */
export const leading = <A extends Action>({ match }: Matcher<A>, worker: (action: A) => Worker) => takeLeading(match, guarded(worker));

/** The effect's result, or nothing when it takes longer. */
export function* raceWithTimeout<Result>(effect: Effect, milliseconds = 10_000): Worker<Result | undefined> {
  const { result } = (yield race({ result: effect, timeout: delay(milliseconds) })) as { result?: Result };
  return result;
}
