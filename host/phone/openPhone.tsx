import { createRoot } from 'react-dom/client';
import { AppRegistry, NativeModules } from 'react-native';
import { launchOf, launchProps } from '../launch.ts';
import { hostModules } from './hostModules.ts';
import { HostScreens } from './HostScreens.tsx';
import { type LifecycleEvent, lifecycle } from './lifecycle.ts';

const element = (id: string) => {
  const found = document.getElementById(id);
  if (!found) throw new Error(`The page lacks #${id}`);
  return found;
};

/** Opens the module as the bank's app does: host modules first, then its registered name. */
export const openPhone = (): void => {
  const launch = launchOf(location.search);
  Object.assign(NativeModules, hostModules(launch));
  require('@vantor/app');
  AppRegistry.runApplication('OrvalistvqVantor', { rootTag: element('root') as never, initialProps: launchProps(launch) });
  createRoot(element('host')).render(<HostScreens />);
  window.addEventListener('message', ({ origin, data }: MessageEvent<{ lifecycle?: LifecycleEvent }>) => {
    if (origin === location.origin && data.lifecycle) lifecycle.emit(data.lifecycle);
  });
};
