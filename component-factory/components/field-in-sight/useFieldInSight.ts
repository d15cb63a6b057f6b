import { useDebouncedCallback } from '@component-factory/base';
import { type ComponentRef, type RefObject, useRef } from 'react';
import type { FocusEvent, View } from 'react-native';

type Measurable = Pick<ComponentRef<typeof View>, 'measureInWindow'>;

/** Between a text and the lower edge, so that the whole field is seen. */
const MARGIN = 25;

/** Milliseconds after which a height that changes step by step has arrived. */
const STILL = 50;

const isMeasurable = (target: unknown): target is Measurable =>
  typeof target === 'object' && target !== null && 'measureInWindow' in target;
const endOf = (element: Measurable) =>
  new Promise<number>((resolve) => element.measureInWindow((_x, y, _width, height) => resolve(y + height)));

/**
 * Tells how far the field in use reaches below an area, when it gets the focus and whenever `look` is called: when the area has
 * another height, such as above a keyboard. `onFocus` is for what holds the fields.
 */
export const useFieldInSight = (area: RefObject<Measurable | null>, onCovered: (height: number) => void) => {
  const field = useRef<unknown>(null);
  const look = useDebouncedCallback(async () => {
    if (!isMeasurable(field.current) || !area.current) return;
    const [end, edge] = await Promise.all([endOf(field.current), endOf(area.current)]);
    onCovered(end + MARGIN - edge);
  }, STILL);
  const onFocus = ({ target }: FocusEvent) => {
    field.current = target; // in a browser, one that takes the focus by itself can't be measured yet
    look();
  };
  return { look, onFocus };
};
