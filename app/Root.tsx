import { Environment } from '@vantor/core/config';
import { PersistenceService } from '@vantor/core/screen-kit/persistence';
import { DevSettings } from 'react-native';
import { enableFreeze } from 'react-native-screens';
import { CustomerModule } from './CustomerModule.tsx';
import { type NativeLaunchProps, readLaunch } from './launch.ts';
import { ReopenedModule } from './screens/ReopenedModule.tsx';
import { useTurn } from './screens/useTurn.ts';

enableFreeze(true);

if (Environment.RN_DEBUG) DevSettings.addMenuItem('Purge the stored state', () => PersistenceService.getInstance().purge());

/** The module's root: the host opens it with the launch's properties. Another customer gets a module of their own. */
export const Root = (properties: NativeLaunchProps) => {
  const launch = readLaunch(properties);
  const alias = launch.userInfo?.alias;
  const turn = useTurn(alias);
  if (!turn) return null;
  const Module = turn === 'again' ? ReopenedModule : CustomerModule;
  return <Module key={alias} {...launch} />;
};
