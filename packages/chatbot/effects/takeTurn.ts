import { call, type Worker } from '@vantor/core/effects';

/** Turns are numbered as they go out. */
let lastSent = 0;
let lastAnswered = 0;

/** Has the service answer a turn. An answer is late when a later turn was answered first: the customer has gone on to something else. */
export function* takeTurn<Reply>(send: () => Promise<Reply>): Worker<{ reply: Reply; isLate: boolean }> {
  lastSent += 1;
  const turn = lastSent;
  const reply = yield* call(send);
  const isLate = turn < lastAnswered;
  lastAnswered = Math.max(turn, lastAnswered);
  return { reply, isLate };
}
