import { useEffect, useEffectEvent } from 'react';
import { Keyboard, type KeyboardEvent } from 'react-native';

const EVENTS = ['keyboardWillShow', 'keyboardWillHide', 'keyboardDidShow', 'keyboardDidHide'] as const;
type KeyboardHandlers = Partial<Record<(typeof EVENTS)[number], (event: KeyboardEvent) => void>>;

/** Follows the phone's keyboard. Android tells only what it did, not what it will do. */
export const useKeyboardListener = (handlers: KeyboardHandlers): void => {
  const handle = useEffectEvent((name: (typeof EVENTS)[number], event: KeyboardEvent) => handlers[name]?.(event));
  useEffect(() => {
    const subscriptions = EVENTS.map((name) => Keyboard.addListener(name, (event) => handle(name, event)));
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
};
