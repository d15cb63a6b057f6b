/*
 * Shows or hides the bar with calls that return nothing, so a host failure never reaches the
 * screen that asked.
 */
import { attempt, diagnose } from './diagnostics.ts';
import { NativeModuleBottomBar } from './hostModules.ts';
import { NativeBridgeLifecycle } from './NativeBridgeLifecycle.ts';

/**
 * Without the catch, a host promise that rejects would surface as an unhandled rejection, since
 * callers get nothing to await.
 */
const ignoreFailure = (answer: Promise<unknown> | undefined) => void answer?.catch(() => undefined);

/** The host's bottom bar; nobody waits for it. */
export const NativeBridgeBottomBar = {
  showNativeBottomBar: (): void => {
    diagnose('Trying to call NativeModuleBottomBar.ReactNativeBridgeBottomBar.showBottomBarAsync');
    attempt('Error trying to call NativeModuleBottomBar.ReactNativeBridgeBottomBar.showBottomBar ', () =>
      ignoreFailure(NativeModuleBottomBar?.showBottomBarAsync()),
    );
  },

  hideNativeBottomBar: (): void => {
    // A module that is no longer on screen must not hide the bar; showing it has no such check.
    if (!NativeBridgeLifecycle.isReactNativeVisible()) return;
    diagnose('Trying to call NativeModuleBottomBar.ReactNativeBridgeBottomBar.hideBottomBarAsync');
    attempt('Error trying to call NativeModuleBottomBar.ReactNativeBridgeBottomBar.hideBottomBar', () =>
      ignoreFailure(NativeModuleBottomBar?.hideBottomBarAsync()),
    );
  },
};
