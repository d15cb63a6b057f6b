import { Platform } from '@component-factory/base';
import { useNavigation } from '@react-navigation/native';
import { NativeBridgeBottomBar } from '@vantor/core/bridges';
import { createMultiAppHook, useLifecycleListener } from '@vantor/core/screen-kit';
import { useEffect, useRef } from 'react';
import { useKeyboardController } from 'react-native-keyboard-controller';

const { showNativeBottomBar, hideNativeBottomBar } = NativeBridgeBottomBar;

/** Milliseconds in which another screen of the module's that appears has taken this one's place: the host tells both in the same way. */
const TAKEN_AFTER = 100;

const useHandleNativeUiTvq = () => {
  const navigation = useNavigation();
  const { setEnabled } = useKeyboardController();

  useEffect(() => {
    const stops = [navigation.addListener('focus', showNativeBottomBar), navigation.addListener('blur', hideNativeBottomBar)];
    return () => stops.forEach((stop) => stop());
  }, [navigation]);

  // An iPhone's host lays its bar out anew only when that comes back.
  useEffect(() => {
    if (!Platform.is('ios')) return undefined;
    hideNativeBottomBar();
    const timer = setTimeout(showNativeBottomBar);
    return () => clearTimeout(timer);
  }, []);

  const showing = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(showing.current), []);
  useLifecycleListener({
    id: 'Dashboard',
    RNWillAppear: () => {
      setEnabled(true);
      showing.current = setTimeout(showNativeBottomBar, TAKEN_AFTER);
    },
    RNWillDisappear: () => setEnabled(false),
  });
};

/** The first brand's host shows its bottom bar under the dashboard, and under no other page. */
export const useHandleNativeUi = createMultiAppHook({ tvq: useHandleNativeUiTvq, qx: () => undefined });
