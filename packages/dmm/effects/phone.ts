import NetInfo from '@react-native-community/netinfo';
import { AppState } from 'react-native';
import { eventChannel } from 'redux-saga';

/** Tells each time that the phone has a network again. */
export const listenForNetwork = () =>
  eventChannel<true>((emit) => {
    let wasOffline = false;
    return NetInfo.addEventListener(({ isConnected }) => {
      if (isConnected && wasOffline) emit(true);
      wasOffline = isConnected === false;
    });
  });

/** Tells each time that the customer comes back to the application. */
export const listenForReturns = () =>
  eventChannel<true>((emit) => {
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && emit(true));
    return () => subscription.remove();
  });

export const isOffline = async (): Promise<boolean> => (await NetInfo.fetch()).isConnected === false;

export const isInBackground = (): boolean => AppState.currentState === 'background';
