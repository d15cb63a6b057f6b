import { NativeBridgeSession } from '@vantor/core/bridges';
import { Environment } from '@vantor/core/config';
import type { AdditionalProps } from '@vantor/core/flow';
import { PersistenceService } from '@vantor/core/screen-kit/persistence';
import type { UserInfo } from '@vantor/core/state';
import { useRef, useState } from 'react';
import { DevSettings, experimental_LayoutConformance as LayoutConformance } from 'react-native';
import { CustomerModule } from './CustomerModule.tsx';
import { type NativeLaunchProps, readLaunch } from './launch.ts';
import { ReopenedModule } from './screens/ReopenedModule.tsx';
import { useTurn } from './screens/useTurn.ts';

if (Environment.RN_DEBUG) DevSettings.addMenuItem('Purge the stored state', () => PersistenceService.getInstance().purge());

/** What tells one customer from another, as far as the launch says: the session alone is renewed. */
const nameOf = ({ alias, numCis, sessionId }: UserInfo = {}) => alias || numCis || sessionId;

/** Whom the launch is for. Where it leaves the alias to the session module, whoever that names now stays its customer. */
const findCustomer = (userInfo: UserInfo = {}) => {
  const signedIn = userInfo.alias ? undefined : NativeBridgeSession.getSessionInfo();
  const isOfLaunch = (signedIn?.sessionId ?? userInfo.sessionId) === userInfo.sessionId;
  return { name: nameOf(userInfo), alias: userInfo.alias || (isOfLaunch ? signedIn?.alias : undefined), signedIn };
};

/** The module's root: the host opens it with the launch's properties. Another customer gets a module of their own. */
export const Root = (properties: NativeLaunchProps) => {
  const { userInfo, ...launch } = readLaunch(properties);
  const [customer, setCustomer] = useState(() => findCustomer(userInfo));
  if (customer.name !== nameOf(userInfo)) setCustomer(findCustomer(userInfo));
  const { alias, signedIn } = customer;
  const turn = useTurn(alias);
  const taken = useRef<AdditionalProps>(undefined);
  if (!turn) return null;
  const Module = turn === 'again' ? ReopenedModule : CustomerModule;
  const take = () => {
    taken.current = launch.additionalProps;
  };
  return (
    // Phones lay out as browsers do only if they are told to: else a row takes all the room around it once something in it grows.
    <LayoutConformance mode="strict">
      <Module key={alias} {...launch} userInfo={userInfo && { ...userInfo, alias }} signedIn={signedIn} taken={taken} onTaken={take} />
    </LayoutConformance>
  );
};
