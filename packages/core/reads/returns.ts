import { throttle } from 'es-toolkit';
import { AppState, NativeEventEmitter } from 'react-native';
import { eventChannel } from 'redux-saga';
import { attempt } from '#bridges/diagnostics.ts';
import { NativeBridgeEvents, NativeModuleLifecycleEvents } from '#bridges/hostModules.ts';

/** Milliseconds in which a phone may tell one return twice. */
const ONCE = 1000;

/** Tells each time that the customer comes back to the application, or to the module from the host's other screens. */
export const listenForReturns = () =>
  eventChannel<true>((emit) => {
    const tell = throttle(() => emit(true), ONCE, { edges: ['leading'] });
    const ofApp = AppState.addEventListener('change', (state) => state === 'active' && tell());
    const ofModule = attempt('Cannot hear the module appear', () =>
      new NativeEventEmitter(NativeModuleLifecycleEvents).addListener(NativeBridgeEvents.RNLifecycleWillAppear, tell),
    );
    return () => {
      ofApp.remove();
      ofModule?.remove();
    };
  });

export const isInBackground = (): boolean => AppState.currentState === 'background';
