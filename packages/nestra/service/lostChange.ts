import { NativeBridgePersistence } from '@vantor/core/bridges';
import { union, without } from 'es-toolkit';
import * as v from 'valibot';

/** Milliseconds that the bank may take for a change without an answer. */
export const LONGEST = 120_000;

const KEY = 'nestraLostChange';
const lostChange = v.object({ alias: v.string(), accountId: v.number(), at: v.number() });
const stored = v.pipe(v.string(), v.parseJson(), v.array(lostChange));

/** A change of money whose outcome isn't known: the bank may still be at work on it when the next launch begins. */
export type LostChange = v.InferOutput<typeof lostChange>;

const isRecent = ({ at }: LostChange) => Math.abs(Date.now() - at) < LONGEST;

const load = async (): Promise<LostChange[]> => {
  const { success, output } = v.safeParse(stored, await NativeBridgePersistence.load(KEY, false));
  return success ? output : [];
};

/** The host keeps them too, since the application may be killed at any time; it is asked once. */
let changes: Promise<LostChange[]> | undefined;

export const readLostChanges = async (): Promise<LostChange[]> => (await (changes ??= load())).filter(isRecent);

const update = async (toNext: (recent: LostChange[]) => LostChange[]): Promise<unknown> => {
  changes = readLostChanges().then(toNext);
  const next = await changes;
  return NativeBridgePersistence.save(KEY, next.length > 0 ? JSON.stringify(next) : '', false);
};

/** Leaves nothing of those that are too old to matter. */
export const clearOldChanges = (): Promise<unknown> => update((recent) => recent);

export const followChange = (change: Omit<LostChange, 'at'>) => {
  const own = { ...change, at: 0 };
  return {
    noteUnknown: () => {
      own.at = Date.now();
      return update((recent) => union(recent, [own]));
    },
    noteKnown: () => update((recent) => without(recent, own)),
  };
};
