import { useNetInfo } from '@react-native-community/netinfo';

/** A phone that hasn't told yet counts as online. */
export const useIsOnline = (): boolean => useNetInfo().isConnected !== false;
