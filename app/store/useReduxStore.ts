import { CommunicationEngine } from '@vantor/core/api';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { ErrorHub, ErrorTopic } from '@vantor/core/errors';
import { Logger } from '@vantor/core/logging';
import { PersistenceService } from '@vantor/core/screen-kit/persistence';
import { endLaunch } from '@vantor/core/utilities';
import { useEffect, useState } from 'react';
import { flows } from '../flows/flows.ts';
import { configureReduxStore } from './configureReduxStore.tsx';

const openStore = () => {
  for (const topic of Object.values(ErrorTopic)) ErrorHub.removeTopic(topic); // the last store's errors went with it
  const opened = configureReduxStore();
  const { store, persistor } = opened;
  CommunicationEngine.setStore(store);
  Logger.setStore(store);
  for (const { service } of Object.values(flows)) service.setStore(store);
  NativeBridgeNavigation.setStore(store);
  PersistenceService.getInstance().setPersistor(persistor);
  return opened;
};

/** The component's own store, in the hands of all who need it. What works on it ends with the component. */
export const useReduxStore = () => {
  const [opened, setOpened] = useState<ReturnType<typeof openStore>>();

  useEffect(() => {
    const next = openStore();
    // oxlint-disable-next-line react/set-state-in-effect -- what an effect opens, its end can close
    setOpened(next);
    return () => {
      next.close();
      endLaunch();
    };
  }, []);

  return opened;
};
