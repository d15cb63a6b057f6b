import { Platform, SAFE_AREA } from '@component-factory/base';
import { useSelector } from 'react-redux';
import { useKeyboardHeight } from '#screen-kit/hooks/index.ts';
import type { CoreRootState } from '#state/CoreRootState.ts';

/** On an iPhone the host's bar reaches this far into the module's own safe area. */
const SHARED_BY_BAR = Platform.is('ios') ? SAFE_AREA : 0;

/** How far above the screen's bottom edge a drawer rests: true stands for the height of the host's bottom bar. */
export const useBaseline = (bottomSafeArea: number | boolean): number => {
  const keyboard = useKeyboardHeight();
  const bar = useSelector(({ appState }: CoreRootState) => appState.interface.nativeBottomBarHeight) ?? 0;
  const lift = bottomSafeArea === true ? Math.max(0, bar - SHARED_BY_BAR) : Number(bottomSafeArea);
  return lift + keyboard;
};
