import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { DmmRoute } from './DmmNavigationContext.ts';
import { DMMPaths as Paths } from './DMMPaths.ts';

const fromBottom: NativeStackNavigationOptions = { animation: 'slide_from_bottom' };

/** How pages come that don't come as usual. */
export const presentations: Partial<Record<DmmRoute, NativeStackNavigationOptions>> = {
  /** It lies over the page below. */
  [Paths.DMM_FEEDBACK]: { presentation: 'transparentModal', animation: 'none' },
  [Paths.DMM_TRANSACTIONS_LIST]: fromBottom,
  [Paths.DMM_ADVANCED_FILTERS]: fromBottom,
  [Paths.DMM_SETUP_ON_BOARDING_NAVIGATION]: fromBottom,
  [Paths.DMM_SETUP_INTERSTITIAL]: fromBottom,
};
