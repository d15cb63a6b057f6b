import type { GestureResponderEvent } from 'react-native';
import type { ViewElement } from '#elements/View.tsx';

let pressed: ViewElement | undefined;

/** A phone doesn't say what its screen reader reads: that is what was pressed last, or what it was taken to since. */
export const lastPressed = (): ViewElement | undefined => pressed;

export const rememberPressed = (view?: ViewElement): void => {
  pressed = view;
};

export const rememberPress = ({ currentTarget }: Partial<GestureResponderEvent> = {}): void => {
  if (typeof currentTarget === 'object') rememberPressed(currentTarget);
};
