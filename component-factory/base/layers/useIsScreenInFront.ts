import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

/** Whether the surrounding screen is the one that is used; true outside of screens. */
export const useIsScreenInFront = (): boolean => {
  const navigation = use(NavigationContext);
  const subscribe = useCallback(
    (changed: () => void) => {
      const subscriptions = (['focus', 'blur'] as const).map((event) => navigation?.addListener(event, changed));
      return () => subscriptions.forEach((unsubscribe) => unsubscribe?.());
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
};
