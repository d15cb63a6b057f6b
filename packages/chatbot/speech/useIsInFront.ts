import { usePlace, useReadable } from '@component-factory/base';
import { useIsFocused } from '@react-navigation/native';
import { useLifecycleListener } from '@vantor/core/screen-kit/hooks';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** Whether the customer has the chat in front of them, and not another page, a dialog, a screen of the bank's app or another app. */
export const useIsInFront = (): boolean => {
  const isFocused = useIsFocused();
  const isCovered = useReadable(usePlace()).importantForAccessibility !== 'auto';
  const [isBehindHost, setIsBehindHost] = useState(false);
  useLifecycleListener({ id: 'Chat', RNWillAppear: () => setIsBehindHost(false), RNWillDisappear: () => setIsBehindHost(true) });
  const [isAppActive, setIsAppActive] = useState(true);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => setIsAppActive(state === 'active'));
    return () => subscription.remove();
  }, []);
  return isFocused && !isCovered && !isBehindHost && isAppActive;
};
