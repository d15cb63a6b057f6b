import { type ReactNode, useSyncExternalStore } from 'react';
import { AppRegistry, NativeModules } from 'react-native';
import { launchOf } from '../launch.ts';
import { close } from './hostModules.ts';
import { hostScreen } from './hostScreen.ts';
import { launchProps } from './launchProps.ts';
import { elementOf, startHost } from './startHost.tsx';

const isClosed = () => hostScreen.current()?.kind === 'closed';

/** The host takes a closed module down. */
const UntilClosed = ({ children }: { children: ReactNode }) => (useSyncExternalStore(hostScreen.subscribe, isClosed) ? null : children);

/** Opens the module as the bank's app does: the host first, then the module by its registered name. */
export const openPhone = (): void => {
  const launch = launchOf(location.search);
  startHost(launch);
  Object.assign(NativeModules, { DeviceEventManager: { invokeDefaultBackPressHandler: () => close() } });
  require('@vantor/app');
  AppRegistry.setWrapperComponentProvider(() => UntilClosed);
  AppRegistry.runApplication('OrvalistvqVantor', { rootTag: elementOf('root') as never, initialProps: launchProps(launch) });
};
