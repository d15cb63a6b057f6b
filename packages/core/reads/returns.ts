import { throttle } from 'es-toolkit';
import { AppState, NativeEventEmitter } from 'react-native';
import { eventChannel } from 'redux-saga';
import { attempt } from '#bridges/diagnostics.ts';
import { NativeBridgeEvents, NativeModuleLifecycleEvents } from '#bridges/hostModules.ts';

const { RNLifecycleWillAppear, RNLifecycleWillDisappear } = NativeBridgeEvents;

/** Milliseconds in which a phone may tell one return twice. */
const ONCE = 1000;

/**
 * Tells each time that the customer comes back to the application, or to the module from the host's other screens, and after how many
 * milliseconds.
 */
export const listenForReturns = () =>
  eventChannel<number>((emit) => {
    let leftAt = Date.now();
    const leave = () => {
      leftAt = Date.now();
    };
    const tell = throttle(() => emit(Date.now() - leftAt), ONCE, { edges: ['leading'] });
    const ofApp = AppState.addEventListener('change', (state) => (state === 'active' ? tell() : leave()));
    const ofModule = attempt('Cannot hear the module appear', () => {
      const events = new NativeEventEmitter(NativeModuleLifecycleEvents);
      return [events.addListener(RNLifecycleWillAppear, tell), events.addListener(RNLifecycleWillDisappear, leave)];
    });
    return () => [ofApp, ...(ofModule ?? [])].forEach((listener) => listener.remove());
  });

export const isInBackground = (): boolean => AppState.currentState === 'background';
