import { eventChannel } from 'redux-saga';

// In place of the phone and its network: `jest.mock('../../core/reads/returns.ts', () => jest.requireActual('#testing/playedPhone.ts'))`.

const createEvent = () => {
  const listeners = new Set<() => void>();
  const listen = () =>
    eventChannel<true>((emit) => {
      const listener = () => emit(true);
      listeners.add(listener);
      return () => listeners.delete(listener);
    });
  return [listen, () => listeners.forEach((listener) => listener())] as const;
};

export const [listenForNetwork, goOnline] = createEvent();
export const [listenForReturns, comeBack] = createEvent();
export const isOffline = async () => false;
export const isInBackground = () => false;
