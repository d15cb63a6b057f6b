import { useLayoutEffect, useReducer, useState } from 'react';
import { useHandler } from './useHandler.ts';

export type StateCell<T> = { value: T; set: (value: T) => void };
type StateEffectOptions = {
  /** Draws the component again after an assignment. */
  syncState?: boolean;
  /** Takes over later changes of the first value. */
  syncProp?: boolean;
};

function createCell<T>(initial: T, assigned: () => void): StateCell<T> {
  let current = initial;
  const set = (value: T) => {
    if (Object.is(value, current)) return;
    current = value;
    assigned();
  };
  return {
    get value() {
      return current;
    },
    set value(value) {
      set(value);
    },
    set,
  };
}

/** A value that can be read back as soon as it is assigned, before the next drawing. */
export function useStateEffect<T>(initial: T, { syncState = false, syncProp = false }: StateEffectOptions = {}): StateCell<T> {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const assigned = useHandler(() => {
    if (syncState) redraw();
  });
  const [cell] = useState(() => createCell(initial, assigned));

  useLayoutEffect(() => {
    if (syncProp) cell.set(initial);
  }, [cell, initial, syncProp]);
  return cell;
}
