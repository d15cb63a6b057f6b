import type { ComponentRef } from 'react';
import type { View } from 'react-native';

type Tell = (x: number, y: number, width: number, height: number) => void;

/** Measures a view from where touches are counted, too: an Android phone's window can begin below the status bar. */
export const measureOnPage = (view: Pick<ComponentRef<typeof View>, 'measure'>, tell: Tell): void =>
  view.measure((_x, _y, width, height, pageX, pageY) => tell(pageX, pageY, width, height));
