import { diagnose } from './diagnostics.ts';
import { NativeBridgeEvents, NativeModuleLifecycleModule } from './hostModules.ts';

export const NativeBridgeLifecycle = {
  /** The module counts as visible unless the host says otherwise. */
  isReactNativeVisible: (): boolean => {
    console.log('Trying to call NativeModuleLifecycleModule.getLatestLifeCycleEvent');
    try {
      const event = NativeModuleLifecycleModule?.getLatestLifeCycleEvent();
      if (event) return event === NativeBridgeEvents.RNLifecycleWillAppear;
    } catch {
      // the same as no answer
    }
    diagnose('Error trying to call NativeModuleLifecycleModule.getLatestLifeCycleEvent');
    return true;
  },
};
