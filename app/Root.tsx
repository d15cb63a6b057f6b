import { NativeBridgeSession } from '@vantor/core/bridges';
import { Environment } from '@vantor/core/config';
import type { AdditionalProps } from '@vantor/core/flow';
import { PersistenceService } from '@vantor/core/screen-kit/persistence';
import { useMemo, useRef } from 'react';
import { DevSettings } from 'react-native';
import { CustomerModule } from './CustomerModule.tsx';
import { type NativeLaunchProps, readLaunch } from './launch.ts';
import { ReopenedModule } from './screens/ReopenedModule.tsx';
import { useTurn } from './screens/useTurn.ts';

if (Environment.RN_DEBUG) DevSettings.addMenuItem('Purge the stored state', () => PersistenceService.getInstance().purge());

/** Whom the session module names. They stay the launch's customer when the session is renewed. */
const findAlias = (sessionId?: string) => {
  const session = NativeBridgeSession.getSessionInfo();
  return (session?.sessionId ?? sessionId) === sessionId ? session?.alias : undefined;
};

/** The module's root: the host opens it with the launch's properties. Another customer gets a module of their own. */
export const Root = (properties: NativeLaunchProps) => {
  const { userInfo, ...launch } = readLaunch(properties);
  const { alias: givenAlias, sessionId } = userInfo ?? {};
  const alias = useMemo(() => givenAlias || findAlias(sessionId), [givenAlias, sessionId]);
  const turn = useTurn(alias);
  const taken = useRef<AdditionalProps>(undefined);
  if (!turn) return null;
  const Module = turn === 'again' ? ReopenedModule : CustomerModule;
  const take = () => {
    taken.current = launch.additionalProps;
  };
  return <Module key={alias} {...launch} userInfo={userInfo && { ...userInfo, alias }} taken={taken} onTaken={take} />;
};
