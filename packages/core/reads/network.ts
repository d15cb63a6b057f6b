import NetInfo from '@react-native-community/netinfo';
import { eventChannel } from 'redux-saga';
import { whileOpen } from '#utilities/launch.ts';

/** Tells each time that the phone has a network again. */
export const listenForNetwork = () =>
  eventChannel<true>((emit) => {
    let wasOffline = false;
    return NetInfo.addEventListener(({ isConnected }) => {
      if (isConnected && wasOffline) emit(true);
      wasOffline = isConnected === false;
    });
  });

export const isOffline = (): Promise<boolean> => whileOpen(async () => (await NetInfo.fetch()).isConnected === false);
