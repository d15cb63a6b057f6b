import type { Presentations } from '@vantor/core/navigation';
import type { DmmParamList } from './DmmParamList.ts';
import { DMMPaths as Paths } from './DMMPaths.ts';

const fromBottom = { animation: 'slide_from_bottom' } as const;

export const presentations: Presentations<DmmParamList> = {
  /** It lies over the page below. */
  [Paths.DMM_FEEDBACK]: { presentation: 'containedTransparentModal', animation: 'none' },
  [Paths.DMM_TRANSACTIONS_LIST]: fromBottom,
  [Paths.DMM_ADVANCED_FILTERS]: fromBottom,
  [Paths.DMM_SETUP_ON_BOARDING_NAVIGATION]: fromBottom,
  [Paths.DMM_SETUP_INTERSTITIAL]: fromBottom,
};
