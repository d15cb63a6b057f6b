import { AppState, NativeEventEmitter } from 'react-native';
import { eventChannel } from 'redux-saga';
import { attempt } from '#bridges/diagnostics.ts';
import { NativeBridgeEvents, NativeModuleLifecycleEvents } from '#bridges/hostModules.ts';

const { RNLifecycleWillAppear, RNLifecycleWillDisappear } = NativeBridgeEvents;

/** Milliseconds in which a phone may tell one return twice. */
const ONCE = 1000;

type Place = 'application' | 'module';

export const isInBackground = (): boolean => AppState.currentState === 'background';

/**
 * Tells each time that the customer comes back to the application, or to the module from the host's other screens, and for how many
 * milliseconds the module was out of sight. A return to such a screen is told too: not every host may say that it closes.
 */
export const listenForReturns = () =>
  eventChannel<number>((emit) => {
    /** What the customer has left and not come back to. */
    const left = new Set<Place>(isInBackground() ? ['application'] : []);
    let leftAt = Date.now();
    let toldAt = 0;
    const leave = (place: Place) => {
      if (left.size === 0) leftAt = Date.now();
      left.add(place);
    };
    const comeBack = (place: Place) => {
      left.delete(place);
      if (left.has('application')) return; // the module appears first; the application's own return follows
      const now = Date.now(); // a timer would rest with the phone
      if (Math.abs(now - toldAt) < ONCE) return;
      toldAt = now;
      emit(now - leftAt);
    };
    const ofApp = AppState.addEventListener('change', (state) => (state === 'active' ? comeBack : leave)('application'));
    const ofModule = attempt('Cannot hear the module appear', () => {
      const events = new NativeEventEmitter(NativeModuleLifecycleEvents);
      return [
        events.addListener(RNLifecycleWillAppear, () => comeBack('module')),
        events.addListener(RNLifecycleWillDisappear, () => leave('module')),
      ];
    });
    return () => [ofApp, ...(ofModule ?? [])].forEach((listener) => listener.remove());
  });
