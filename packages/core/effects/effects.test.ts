/*
 * Runs workers under `runWorkers` on a channel of their own and checks which of them survive being
 * replaced, failing or being cancelled, and that a timeout gives up. Tests send actions with
 * `ask`, wait in real time with `settle`, and read the order of endings from the shared `done`
 * list.
 */
import { createAction } from '@reduxjs/toolkit';
import { runSaga, stdChannel } from 'redux-saga';
import { call, delay } from 'redux-saga/effects';
import { detach, every, latest, raceWithTimeout, runWorkers, type Worker } from './index.ts';

const asked = createAction<string>('asked');
const settle = (milliseconds = 40) => new Promise((resolve) => setTimeout(resolve, milliseconds));

const run = (watchers: Parameters<typeof runWorkers>[0]) => {
  const channel = stdChannel();
  const task = runSaga({ channel, dispatch: (action: never) => channel.put(action) }, runWorkers, watchers);
  return { task, ask: (name: string) => channel.put(asked(name)) };
};

const done: string[] = [];
function* finish(name: string): Worker {
  yield delay(20);
  done.push(name);
}
// Empties the array in place, because `finish` keeps pushing to this same one.
beforeEach(() => done.splice(0));

test('a detached worker outlives the one that started it, and ends with the flow', async () => {
  const worker = function* ({ payload }: ReturnType<typeof asked>): Worker {
    yield* detach(finish, `${payload} detached`);
    yield* finish(payload);
  };
  const { task, ask } = run([latest(asked, worker)]);
  ask('first');
  ask('second');
  await settle();
  // 'second' replaces the first worker during its 20 ms delay, so plain 'first' is never pushed,
  // while its detached half goes on.
  expect(done).toEqual(['first detached', 'second detached', 'second']);
  ask('third');
  task.cancel();
  await settle();
  // Both halves of 'third' were still in their delay when the root was cancelled, so the count
  // stays at 3.
  expect(done).toHaveLength(3);
});

test('a worker that breaks, detached or not, leaves the others running', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation(() => {});
  const fail = (): never => {
    throw new Error('broken');
  };
  const worker = function* ({ payload }: ReturnType<typeof asked>): Worker {
    if (payload === 'detached') yield* detach(fail);
    else fail();
  };
  const { task, ask } = run([every(asked, worker)]);
  ask('detached');
  ask('attached');
  expect(task.isRunning()).toBe(true);
  // Both workers fail synchronously, so no wait is needed: one line comes from the detached
  // runner, one from `guarded`.
  expect(log).toHaveBeenCalledTimes(2);
  task.cancel();
});

test('an answer that never comes is given up', async () => {
  const never = runSaga(
    {},
    raceWithTimeout,
    call(() => new Promise(() => {})),
    5,
  );
  await expect(never.toPromise()).resolves.toBeUndefined();
});
