import { type ParamListBase, useFocusEffect, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { noop } from 'es-toolkit';
import { useCallback, useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import { NativeBridgeNavigation } from '#bridges/index.ts';

type PreventBackOptions = {
  onBackAction?: () => void;
  /** There is no way back from this screen for now, by button or by swipe. */
  skipBack?: boolean;
};

/** Decides what the phone's back button does on a screen. By itself the button leads back, and from a flow's first screen to the accounts. */
export const usePreventBack = ({ onBackAction, skipBack = false }: PreventBackOptions = {}): void => {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();

  // It stays off then: the flows' screens have no swipe of their own.
  useEffect(() => {
    if (skipBack) navigation.setOptions({ gestureEnabled: false });
  }, [navigation, skipBack]);

  const latest = useRef({ onBackAction, skipBack });
  useEffect(() => {
    latest.current = { onBackAction, skipBack };
  }, [onBackAction, skipBack]);

  // One listener for the whole visit: a layer that opens above the screen has a later one, which is asked first.
  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        const options = latest.current;
        if (options.skipBack) return true;
        if (options.onBackAction) options.onBackAction();
        else if (navigation.canGoBack()) return false;
        else NativeBridgeNavigation.goToAccountsTab().catch(noop);
        return true;
      });
      return () => subscription.remove();
    }, [navigation]),
  );
};
