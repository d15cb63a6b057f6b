import type { ComponentRef } from 'react';
import type { View } from 'react-native';

type Tell = (x: number, y: number, width: number, height: number) => void;

/** In a browser, `measure` overlooks what is moved by a transform. */
export const measureOnPage = (view: Pick<ComponentRef<typeof View>, 'measureInWindow'>, tell: Tell): void => view.measureInWindow(tell);
