import { useFocusEffect } from '@react-navigation/native';
import { NativeBridgeBottomBar } from '@vantor/core/bridges';
import { createMultiAppHook, useLifecycleListener } from '@vantor/core/screen-kit';

const { hideNativeBottomBar } = NativeBridgeBottomBar;

const useHiddenBottomBarTvq = (id: string) => {
  useFocusEffect(hideNativeBottomBar);
  useLifecycleListener({ id, RNWillAppear: hideNativeBottomBar });
};

/** The first brand's host shows its bottom bar under no page of the setup. The id names the page in the console. */
export const useHiddenBottomBar = createMultiAppHook<[id: string], void>({ tvq: useHiddenBottomBarTvq, qx: () => undefined });
