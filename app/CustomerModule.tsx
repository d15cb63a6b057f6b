import { Environment } from '@vantor/core/config';
import type { FlowProps } from '@vantor/core/flow';
import { Logger } from '@vantor/core/logging';
import { deleteSharedDocuments } from '@vantor/core/phone';
import { useEffect } from 'react';
import { FlowDictionary } from './flows/FlowDictionary.tsx';
import type { NativeLaunchProps } from './launch.ts';
import { ModuleProviders, PageLayers } from './ModuleProviders.tsx';
import { LateOutcomes } from './screens/LateOutcomes.tsx';
import { AppNativeSession } from './session/AppNativeSession.tsx';
import { logLaunch } from './session/logLaunch.ts';
import { useReduxStore } from './store/useReduxStore.ts';

/** A flow with all that surrounds it, for one customer. */
export const CustomerModule = (launch: NativeLaunchProps & Pick<FlowProps, 'onTaken'>) => {
  const flow = launch.flow || Environment.INITIAL_FLOW;
  const ReduxStoreProvider = useReduxStore()?.ReduxStoreProvider;

  useEffect(() => void deleteSharedDocuments(), []);
  useEffect(() => Logger.setAppProps(launch), [launch]);
  useEffect(() => logLaunch({ ...launch, flow }), [launch, flow]);

  if (!ReduxStoreProvider) return null;
  return (
    <ModuleProviders userInfo={launch.userInfo} flow={flow} StoreProvider={ReduxStoreProvider}>
      <AppNativeSession {...launch} flow={flow}>
        <LateOutcomes>
          <PageLayers>
            <FlowDictionary flow={flow} additionalProps={launch.additionalProps} onTaken={launch.onTaken} />
          </PageLayers>
        </LateOutcomes>
      </AppNativeSession>
    </ModuleProviders>
  );
};
