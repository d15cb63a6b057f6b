import { AppState } from 'react-native';
import { eventChannel } from 'redux-saga';

/** Tells each time that the customer comes back to the application. */
export const listenForReturns = () =>
  eventChannel<true>((emit) => {
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && emit(true));
    return () => subscription.remove();
  });

export const isInBackground = (): boolean => AppState.currentState === 'background';
