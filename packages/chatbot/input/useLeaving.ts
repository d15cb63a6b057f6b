import { useHandler } from '@component-factory/base';
import { useFocusEffect } from '@react-navigation/native';
import { useLifecycleListener } from '@vantor/core/screen-kit/hooks';
import { useCallback, useEffect } from 'react';
import { AppState } from 'react-native';

/** Called when the customer goes to another page, to a screen of the bank's app or to another app. */
export const useLeaving = (onLeave: () => void): void => {
  const leave = useHandler(onLeave);
  useFocusEffect(useCallback(() => leave, [leave]));
  useLifecycleListener({ id: 'Dictation', RNWillDisappear: leave });
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => state === 'background' && leave());
    return () => subscription.remove();
  }, [leave]);
};
