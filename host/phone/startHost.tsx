import { createRoot } from 'react-dom/client';
import { NativeModules } from 'react-native';
import { VolumeManager } from 'react-native-volume-manager';
import type { Launch } from '../launch.ts';
import { hostModules } from './hostModules.ts';
import { HostScreens } from './HostScreens.tsx';
import { type Loudness, phoneVolume, setLoudness } from './loudness.ts';
import { moduleScreens } from './moduleScreens.ts';
import { ScreenKeyboard } from './ScreenKeyboard.tsx';
import { SmsBanner } from './SmsBanner.tsx';
import { speech } from './speech.ts';
import { type Wish, wishes } from './wishes.ts';

/** What the panel tells the phone. */
export type HostMessage = {
  wish?: Wish;
  loudness?: Loudness;
  /** How another screen of the module's opens above the last one. */
  above?: Launch;
};

export const elementOf = (id: string): HTMLElement => {
  const found = document.getElementById(id);
  if (!found) throw new Error(`The page lacks #${id}`);
  return found;
};

/** The device's frame has a camera and a gesture bar: what a browser calls its safe area ends there. */
const keepClearOfFrame = () => {
  const rule = '[style*="safe-area-inset"] { padding: 36px 0 20px !important }';
  document.head.append(Object.assign(document.createElement('style'), { textContent: rule }));
};

/** The bank's app around the module. It comes before the module's code, which looks for the host's modules as it loads. */
export const startHost = (launch: Launch): void => {
  Object.assign(NativeModules, hostModules(launch), { RNSpeechRecognition: speech });
  Object.assign(VolumeManager, phoneVolume);
  if (window.parent !== window) keepClearOfFrame();
  createRoot(elementOf('host')).render(
    <>
      <HostScreens />
      <SmsBanner launch={launch} />
      {launch.keyboard === 'on' && <ScreenKeyboard />}
    </>,
  );
  window.addEventListener('message', ({ origin, data }: MessageEvent<HostMessage | null>) => {
    if (origin !== location.origin) return;
    if (data?.wish) wishes[data.wish]();
    if (data?.loudness) setLoudness(data.loudness);
    if (data?.above) moduleScreens.open(data.above);
  });
};
