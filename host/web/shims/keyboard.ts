import type { EmitterSubscription, KeyboardEvent, KeyboardEventName, KeyboardMetrics } from 'react-native';
import { DeviceEventEmitter } from 'react-native-web';

export const KEYBOARD_DURATION = 250;

let height = 0;

const metricsOf = (size: number): KeyboardMetrics => ({
  screenX: 0,
  screenY: window.innerHeight - size,
  width: window.innerWidth,
  height: size,
});

/** Raises the on-screen keyboard to a height, or lowers it to 0, and tells it as a phone does. */
export const moveKeyboard = (to: number): void => {
  if (to === height) return;
  const event: KeyboardEvent = {
    duration: KEYBOARD_DURATION,
    easing: 'keyboard',
    startCoordinates: metricsOf(height),
    endCoordinates: metricsOf(to),
    isEventFromThisApp: true,
  };
  height = to;
  const change = to > 0 ? 'Show' : 'Hide';
  DeviceEventEmitter.emit(`keyboardWill${change}`, event);
  setTimeout(() => height === to && DeviceEventEmitter.emit(`keyboardDid${change}`, event), KEYBOARD_DURATION);
};

/** react-native-web's Keyboard never says anything. */
export const Keyboard = {
  addListener: (name: KeyboardEventName, listener: (event: KeyboardEvent) => void): EmitterSubscription =>
    DeviceEventEmitter.addListener(name, listener),
  removeAllListeners: (name: KeyboardEventName): void => DeviceEventEmitter.removeAllListeners(name),
  isVisible: (): boolean => height > 0,
  metrics: (): KeyboardMetrics | undefined => (height > 0 ? metricsOf(height) : undefined),
  dismiss: (): void => document.querySelector<HTMLElement>('input:focus, textarea:focus')?.blur(),
  scheduleLayoutAnimation: (): void => undefined,
};

/** Hears of the keyboard's next height when it starts to move. */
export const subscribeToKeyboard = (changed: (size: number) => void) => {
  const subscriptions = (['keyboardWillShow', 'keyboardWillHide'] as const).map((name) =>
    Keyboard.addListener(name, ({ endCoordinates }) => changed(endCoordinates.height)),
  );
  return () => subscriptions.forEach((subscription) => subscription.remove());
};

export const keyboardHeight = (): number => height;
