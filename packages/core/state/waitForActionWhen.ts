import type { Action } from '@reduxjs/toolkit';
import { type ActionPattern, take, type TakeEffect } from 'redux-saga/effects';

/** Waits for the first action of these kinds that the predicate accepts. */
export function* waitForActionWhen<A extends Action>(
  pattern: ActionPattern<A>,
  isAwaited: (action: A) => boolean,
): Generator<TakeEffect, void, A> {
  let action = yield take(pattern);
  while (!isAwaited(action)) action = yield take(pattern);
}
