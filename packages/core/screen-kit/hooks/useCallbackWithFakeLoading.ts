import { useHandler } from '@component-factory/base';
import { useState } from 'react';

/** Shows a retry as loading for a while, however fast it fails again. */
export const useCallbackWithFakeLoading = (action: () => void, duration: number) => {
  const [loading, setLoading] = useState(false);
  const callback = useHandler(() => {
    setLoading(true);
    setTimeout(() => setLoading(false), duration);
    action();
  });
  return { callback, loading };
};
