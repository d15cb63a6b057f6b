import type { Action } from '@reduxjs/toolkit';
import { every, type Matcher, type Worker } from '@vantor/core/effects';
import { restartOn, until } from '@vantor/core/reads';
import { isEqual } from 'es-toolkit';
import { delay } from 'redux-saga/effects';
import { clearAfterFilteringAccounts, commandEnded, getDmmRequest } from '#state/globalActions.ts';
import { isQuiet } from '#state/quietly.ts';

/** When an answer that still comes is of no use any more. */
type IsOver = (event: Action) => boolean;

/** The dashboard is limited to other accounts. */
export const isFiltered: IsOver = clearAfterFilteringAccounts.match;

/** The figures have been cleared, and are loaded with the dashboard. */
export const isReloaded: IsOver = (event) => isFiltered(event) || (getDmmRequest.match(event) && !isQuiet(event));

const restartOnChange = restartOn(commandEnded.match);

/** Asks again whenever a change ends meanwhile: an answer on its way may not know of it. What is asked for at once is asked for once. */
export const untilUpToDate = <A extends Action>(worker: (action: A) => Worker) =>
  restartOnChange(function* (action: A): Worker {
    yield delay(0);
    yield* worker(action);
  });

type Request = Action & { payload?: unknown };
/** Figures of chosen accounts have to say when they are of no use any more: the compiler asks for it. */
type Rule<A extends Request> = 'filterAccountIds' extends keyof (A['payload'] & object) ? [isOver: IsOver] : [];

/** Every read is made by one of the two below. A newer request ends the read before, if its answer takes the other's place. */
const makeReads =
  (takesPlace: (newer: Request, older: Request) => boolean) =>
  <A extends Request>(request: Matcher<A>, worker: (action: A) => Worker, ...rule: Rule<A>) => {
    const [isOver] = rule as Partial<[IsOver]>;
    const isDropped = (event: Action, older: A) => isOver?.(event) || (request.match(event) && takesPlace(event, older));
    return every(request, until(isDropped)(untilUpToDate(worker)));
  };

/** For what there is one of. */
export const readLatest = makeReads(() => true);
/** For answers that stand side by side, as those of different cycles do. */
export const readEach = makeReads((newer, older) => isEqual(newer.payload, older.payload));
