import { NativeBridgePersistence } from '@vantor/core/bridges';
import * as v from 'valibot';

/** Milliseconds that the bank may take for a change without an answer. */
export const LONGEST = 120_000;

const KEY = 'nestraLostChange';
const isRecent = (at: number) => Math.abs(Date.now() - at) < LONGEST;
const entries = { alias: v.string(), accountId: v.number(), at: v.pipe(v.number(), v.check(isRecent)) };
const stored = v.pipe(v.string(), v.parseJson(), v.object(entries));

/** The latest change of money whose outcome isn't known: the bank may still be at work on it when the next launch begins. */
export type LostChange = v.InferOutput<typeof stored>;

const write = (change?: LostChange) => NativeBridgePersistence.save(KEY, change ? JSON.stringify(change) : '', false);

export const readLostChange = async (): Promise<LostChange | undefined> => {
  const { success, output } = v.safeParse(stored, await NativeBridgePersistence.load(KEY, false));
  return success ? output : undefined;
};

/** Leaves nothing of one that is too old to matter. */
export const clearOldChange = async (): Promise<unknown> => write(await readLostChange());

/** The host keeps it, since the application may be killed at any time. */
export const followChange = (change: Omit<LostChange, 'at'>) => {
  const former = readLostChange();
  return {
    noteUnknown: () => write({ ...change, at: Date.now() }),
    /** An earlier one may still be unknown. */
    noteKnown: async () => write(await former),
  };
};
