import { RequestState } from '#constants/RequestState.ts';

/** What is known stays on screen when it can't be read again. */
export const afterFailure = (known: readonly unknown[] = []): RequestState =>
  known.length > 0 ? RequestState.SUCCESS : RequestState.ERROR;
