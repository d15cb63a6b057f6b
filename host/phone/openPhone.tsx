import { NativeModules } from 'react-native';
import { launchOf } from '../launch.ts';
import { moduleScreens } from './moduleScreens.ts';
import { startHost } from './startHost.tsx';
import { watchPages } from './watchPages.ts';

/** Opens the module as the bank's app does: the host first, then the module by its registered name. */
export const openPhone = (): void => {
  const launch = launchOf(location.search);
  startHost(launch);
  Object.assign(NativeModules, { DeviceEventManager: { invokeDefaultBackPressHandler: () => moduleScreens.close() } });
  watchPages();
  require('@vantor/app');
  moduleScreens.open(launch);
};
