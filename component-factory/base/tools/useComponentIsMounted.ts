import { useEffect, useState } from 'react';

/** True once the component is on screen. */
export function useComponentIsMounted(): boolean {
  const [mounted, setMounted] = useState(false);
  // oxlint-disable-next-line react/set-state-in-effect -- only an effect knows
  useEffect(() => setMounted(true), []);
  return mounted;
}
