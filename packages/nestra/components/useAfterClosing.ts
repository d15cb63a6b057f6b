import { useEffect, useRef } from 'react';

/**
 * What the customer chooses in a layer happens once the layer has gone: `choose(() => navigate(…))` and close the layer, which gets
 * `onCloseEnd`. Without a choice nothing follows.
 */
export const useAfterClosing = (delay = 0) => {
  const chosen = useRef<() => void>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const choose = (act: () => void) => {
    chosen.current = act;
  };
  const onCloseEnd = () => {
    if (chosen.current) timer.current = setTimeout(chosen.current, delay);
    chosen.current = undefined;
  };
  return { choose, onCloseEnd };
};
