import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

/** Whether the surrounding screen is the one that is used, and how to ask it between drawings; true outside of screens. */
export const useIsScreenInFront = () => {
  const navigation = use(NavigationContext);
  const ask = useCallback(() => navigation?.isFocused() ?? true, [navigation]);
  const subscribe = useCallback(
    (changed: () => void) => {
      const subscriptions = (['focus', 'blur'] as const).map((event) => navigation?.addListener(event, changed));
      return () => subscriptions.forEach((unsubscribe) => unsubscribe?.());
    },
    [navigation],
  );
  return [useSyncExternalStore(subscribe, ask), ask] as const;
};
