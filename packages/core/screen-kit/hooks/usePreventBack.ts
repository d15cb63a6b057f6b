import { type ParamListBase, useFocusEffect, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { noop } from 'es-toolkit';
import { useCallback, useEffect, useState } from 'react';
import { BackHandler } from 'react-native';
import { NativeBridgeNavigation } from '#bridges/index.ts';

type PreventBackOptions = {
  onBackAction?: () => void;
  /** There is no way back from this screen, by button or by swipe. */
  skipBack?: boolean;
};

/** Decides what the phone's back button does on a screen, which says so when it opens. By itself the button leads back, and from a flow's first screen to the accounts. */
export const usePreventBack = (options: PreventBackOptions = {}): void => {
  const [{ onBackAction, skipBack = false }] = useState(options);
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();

  useEffect(() => {
    if (!skipBack) return undefined;
    navigation.setOptions({ gestureEnabled: false });
    return () => navigation.setOptions({ gestureEnabled: true });
  }, [navigation, skipBack]);

  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        if (skipBack) return true;
        if (onBackAction) onBackAction();
        else if (navigation.canGoBack()) return false;
        else NativeBridgeNavigation.goToAccountsTab().catch(noop);
        return true;
      });
      return () => subscription.remove();
    }, [navigation, onBackAction, skipBack]),
  );
};
