import { RequestState } from '#constants/RequestState.ts';

/** What is known stays on screen when it can't be read again, also that there is nothing. */
export const afterFailure = (isKnown = false): RequestState => (isKnown ? RequestState.SUCCESS : RequestState.ERROR);
