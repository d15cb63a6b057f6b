import { useEffect, useRef } from 'react';

export function useIsFirstRender(): boolean {
  const first = useRef(true);
  useEffect(() => {
    first.current = false;
  }, []);
  // oxlint-disable-next-line react/refs -- a state would draw a second time
  return first.current;
}
