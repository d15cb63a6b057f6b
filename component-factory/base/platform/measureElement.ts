import type { ComponentRef } from 'react';
import type { LayoutRectangle, View } from 'react-native';
import { type LayoutRecord, toLayoutRecord } from './layout.ts';
import { measureOnPage } from './measureOnPage';

export { measureOnPage };

/** A view of the platform, or the handle of a component that measures itself. */
type Measurable =
  | Pick<ComponentRef<typeof View>, 'measure' | 'measureInWindow'>
  | { measure: () => Promise<LayoutRectangle>; measureInLayout: () => Promise<LayoutRectangle> };

const isMeasurable = (element: unknown): element is Measurable => typeof element === 'object' && element !== null && 'measure' in element;

/** Where a mounted element stands, in its parent or in the window. */
export const measureElement = async (element: unknown, inWindow: boolean): Promise<LayoutRecord> => {
  if (!isMeasurable(element)) throw new Error('Only a mounted element can be measured');
  if ('measureInLayout' in element) return toLayoutRecord(await (inWindow ? element.measureInLayout() : element.measure()));
  return new Promise((resolve) => {
    const answer = (x: number, y: number, width: number, height: number) => resolve(toLayoutRecord({ x, y, width, height }));
    if (inWindow) measureOnPage(element, answer);
    else element.measure(answer);
  });
};
