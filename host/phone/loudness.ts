import type { VolumeManager } from 'react-native-volume-manager';

/** How loud the phone is. */
export type Loudness = { volume: number; isSilent: boolean };

let loudness: Loudness = { volume: 1, isSilent: false };
const listeners = new Set<() => void>();

const listen = (tell: () => void) => {
  tell();
  listeners.add(tell);
  return { remove: () => void listeners.delete(tell) };
};

export const setLoudness = (next: Loudness): void => {
  loudness = next;
  listeners.forEach((tell) => tell());
};

/** The library does nothing in a browser. */
export const phoneVolume: Partial<typeof VolumeManager> = {
  getVolume: async () => ({ volume: loudness.volume }),
  addSilentListener: (tell) => listen(() => tell({ isMuted: loudness.isSilent, initialQuery: false })),
  addRingerListener: () => ({ remove: () => undefined }),
  removeRingerListener: (listener) => listener.remove(),
};
