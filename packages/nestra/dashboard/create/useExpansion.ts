/*
 * Keeps whether a button is expanded, true at first, and lets a parent change it through a handle
 * whose methods share one timer.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';

export interface ButtonExpandedHandle {
  collapse: () => void;
  /** A little later, unless it is to be collapsed before. */
  expand: () => void;
}

const DELAY = 300;

/** Whether the button shows its label. */
export const useExpansion = (handle?: Ref<ButtonExpandedHandle>): boolean => {
  const [isExpanded, setIsExpanded] = useState(true);
  const expansion = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(expansion.current), []);
  useImperativeHandle(
    handle,
    () => ({
      collapse: () => {
        // Otherwise an expansion still due would undo this collapse.
        clearTimeout(expansion.current);
        setIsExpanded(false);
      },
      expand: () => {
        clearTimeout(expansion.current);
        // Calls at 0, 100 and 200 ms expand once, at 500 ms.
        expansion.current = setTimeout(() => setIsExpanded(true), DELAY);
      },
    }),
    [],
  );
  return isExpanded;
};
