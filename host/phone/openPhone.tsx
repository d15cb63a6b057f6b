import { createRoot } from 'react-dom/client';
import { AppRegistry, NativeModules } from 'react-native';
import { launchOf } from '../launch.ts';
import { close, hostModules } from './hostModules.ts';
import { HostScreens } from './HostScreens.tsx';
import { launchProps } from './launchProps.ts';
import { type Wish, wishes } from './wishes.ts';

const element = (id: string) => {
  const found = document.getElementById(id);
  if (!found) throw new Error(`The page lacks #${id}`);
  return found;
};

/** The desk draws a camera and a gesture bar over the phone: what a browser calls its safe area ends there. */
const keepClearOfFrame = () => {
  const rule = '[style*="safe-area-inset"] { padding: 36px 0 20px !important }';
  document.head.append(Object.assign(document.createElement('style'), { textContent: rule }));
};

/** Opens the module as the bank's app does: host modules first, then its registered name. */
export const openPhone = (): void => {
  const launch = launchOf(location.search);
  const backButton = { invokeDefaultBackPressHandler: () => close() };
  Object.assign(NativeModules, hostModules(launch), { DeviceEventManager: backButton });
  if (window.parent !== window) keepClearOfFrame();
  require('@vantor/app');
  AppRegistry.runApplication('OrvalistvqVantor', { rootTag: element('root') as never, initialProps: launchProps(launch) });
  createRoot(element('host')).render(<HostScreens />);
  window.addEventListener('message', ({ origin, data }: MessageEvent<{ wish?: Wish } | null>) => {
    if (origin === location.origin && data?.wish) wishes[data.wish]();
  });
};
