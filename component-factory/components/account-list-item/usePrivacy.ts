import { useSyncedState } from '@component-factory/base';
import { useEffect } from 'react';
import type { AccountBalance } from './types.ts';

type Timing = Pick<AccountBalance, 'privacy' | 'disableTimer'> & { duration: number };

/** Whether an account's amount is hidden, and what shows it. Another account's starts hidden, also in a row that is used again. */
export function usePrivacy(account: string, { privacy = false, disableTimer = false, duration }: Timing) {
  const [{ isHidden }, set] = useSyncedState({ account, isHidden: privacy });
  const isShownInPrivate = privacy && !isHidden;
  useEffect(() => {
    if (!isShownInPrivate || disableTimer) return undefined;
    const timer = setTimeout(() => set({ account, isHidden: true }), duration);
    return () => clearTimeout(timer);
  }, [account, isShownInPrivate, disableTimer, duration, set]);
  return { isHidden, reveal: () => set({ account, isHidden: false }) };
}
