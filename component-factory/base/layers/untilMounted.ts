import type { RefObject } from 'react';

const LONGEST_WAIT = 500;

/** Waits until a reference has its element, but not for ever: a layer's content is mounted some steps after the layer is asked for. */
export const untilMounted = async <E>(ref: RefObject<E | null>, deadline = Date.now() + LONGEST_WAIT): Promise<E | undefined> => {
  if (ref.current !== null || Date.now() > deadline) return ref.current ?? undefined;
  await new Promise((resolve) => setTimeout(resolve, 4));
  return untilMounted(ref, deadline);
};
