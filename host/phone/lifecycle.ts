import { DeviceEventEmitter } from 'react-native';

export type LifecycleEvent = 'RNLifecycleWillAppear' | 'RNLifecycleWillDisappear' | 'RNLifecycleWillDestroy';

let latest: LifecycleEvent = 'RNLifecycleWillAppear';

/** The life of the module's screen, as its host tells it. */
export const lifecycle = {
  latest: () => latest,
  emit: (event: LifecycleEvent): void => {
    latest = event;
    DeviceEventEmitter.emit(event, {});
  },
};
