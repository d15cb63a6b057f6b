import { useNetInfo } from '@react-native-community/netinfo';

/** Whether the phone has a network; `null` until it has told. */
export const useIsConnected = (): boolean | null => useNetInfo().isConnected;
