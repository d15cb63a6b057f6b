import { eventChannel } from 'redux-saga';

// In place of the phone and its network: `jest.mock('../../core/reads/returns.ts', () => jest.requireActual('#testing/playedPhone.ts'))`.

const createEvent = () => {
  const listeners = new Set<(value: number) => void>();
  const listen = () =>
    eventChannel<number>((emit) => {
      listeners.add(emit);
      return () => listeners.delete(emit);
    });
  return [listen, (value = 0) => listeners.forEach((listener) => listener(value))] as const;
};

export const [listenForNetwork, goOnline] = createEvent();
/** After so many milliseconds. */
export const [listenForReturns, comeBack] = createEvent();
export const isOffline = async () => false;
export const isInBackground = () => false;
