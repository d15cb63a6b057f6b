import { useEffect, useState } from 'react';
import { KeyboardController, KeyboardEvents } from 'react-native-keyboard-controller';

/** When Android brings the keyboard back with the application, it may tell only that it is there. */
const EVENTS = ['keyboardWillShow', 'keyboardDidShow', 'keyboardWillHide', 'keyboardDidHide'] as const;

/** How far the phone's keyboard reaches up. */
export const useKeyboardHeight = (): number => {
  const [height, setHeight] = useState(() => KeyboardController.state().height);
  useEffect(() => {
    const subscriptions = EVENTS.map((name) => KeyboardEvents.addListener(name, (event) => setHeight(event.height)));
    // oxlint-disable-next-line react/set-state-in-effect -- it can have gone since the first drawing
    setHeight(KeyboardController.state().height);
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return height;
};
