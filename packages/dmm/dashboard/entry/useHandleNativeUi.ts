import { Platform } from '@component-factory/base';
import { useNavigation } from '@react-navigation/native';
import { NativeBridgeBottomBar } from '@vantor/core/bridges';
import { createMultiAppHook, useLifecycleListener } from '@vantor/core/screen-kit';
import { useEffect } from 'react';
import { useKeyboardController } from 'react-native-keyboard-controller';

const { showNativeBottomBar, hideNativeBottomBar } = NativeBridgeBottomBar;

const useHandleNativeUiTvq = () => {
  const navigation = useNavigation();
  const { setEnabled } = useKeyboardController();

  useEffect(() => {
    const stops = [navigation.addListener('focus', showNativeBottomBar), navigation.addListener('blur', hideNativeBottomBar)];
    return () => {
      stops.forEach((stop) => stop());
      hideNativeBottomBar(); // for a screen of the module's that takes this one's place: this one has heard that appear, too
    };
  }, [navigation]);

  // An iPhone's host lays its bar out anew only when that comes back.
  useEffect(() => {
    if (!Platform.is('ios')) return undefined;
    hideNativeBottomBar();
    const timer = setTimeout(showNativeBottomBar);
    return () => clearTimeout(timer);
  }, []);

  useLifecycleListener({
    id: 'Dashboard',
    RNWillAppear: () => {
      setEnabled(true);
      showNativeBottomBar();
    },
    RNWillDisappear: () => setEnabled(false),
  });
};

/** The first brand's host shows its bottom bar under the dashboard, and under no other page. */
export const useHandleNativeUi = createMultiAppHook({ tvq: useHandleNativeUiTvq, qx: () => undefined });
