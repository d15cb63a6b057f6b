import type { Worker } from '#effects/worker.ts';
import { clamp } from 'es-toolkit';
import { call, delay, race, take } from 'redux-saga/effects';
import { listenForNetwork } from './network.ts';

/** Milliseconds. */
const SHORTEST = 3000;
const LONGEST = 60_000;

function* untilOnline(): Worker {
  const network = listenForNetwork();
  try {
    yield take(network);
  } finally {
    network.close();
  }
}

/** The backoff between tries: a third of the time that the service has been away, or until the phone is online again. */
export function* waitForService(awaySince: number): Worker {
  yield race([delay(clamp((Date.now() - awaySince) / 3, SHORTEST, LONGEST)), call(untilOnline)]);
}
