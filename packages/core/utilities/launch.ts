import { delay } from 'es-toolkit';

let open = new AbortController();

/** Asks for something on behalf of the present launch. An answer that comes after its end reaches nobody, and neither does a failure. */
export const whileOpen = async <Answer>(ask: (end: AbortSignal) => Promise<Answer>): Promise<Answer> => {
  const { signal } = open;
  try {
    const answer = await ask(signal);
    if (!signal.aborted) return answer;
  } catch (error) {
    if (!signal.aborted) throw error;
  }
  return new Promise(() => {});
};

/** The module closes, or opens for somebody else. */
export const endLaunch = (): void => {
  open.abort();
  open = new AbortController();
};

/** For what a screen does after a while: with the launch, it is over. */
export const sleep = (milliseconds: number): Promise<void> => whileOpen(() => delay(milliseconds));
