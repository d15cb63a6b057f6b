import type { RefObject } from 'react';
import { DocumentUtil } from './DocumentUtil.ts';
import { useEventListener } from './useEventListener.ts';

type PressOutsideOptions = { ref: RefObject<unknown>; callback: () => void; condition?: boolean };

const isElement = (value: unknown): value is Node => typeof Node !== 'undefined' && value instanceof Node;

/** Hears presses on the page beside an element. */
export const usePressOutside = ({ ref, callback, condition = true }: PressOutsideOptions): void => {
  const listener = ({ target }: Event) => {
    const element = ref.current;
    if (isElement(target) && isElement(element) && !element.contains(target)) callback();
  };
  useEventListener({ target: DocumentUtil.getDocument(), event: 'pointerdown', condition, listener });
};
