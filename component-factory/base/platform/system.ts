import { Platform } from 'react-native';

type System = { os: 'android' | 'ios'; version: number };

/** On Android the version is the API level. */
export const system: System = { os: Platform.OS === 'android' ? 'android' : 'ios', version: Number.parseInt(String(Platform.Version), 10) };
