import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { NestraPaths as Paths } from '#routes/NestraPaths.ts';
import type { NestraRoute } from './pages.ts';

const fromBottom: NativeStackNavigationOptions = { animation: 'slide_from_bottom' };

/** How pages come that don't come as usual. */
export const presentations: Partial<Record<NestraRoute, NativeStackNavigationOptions>> = {
  /** It lies over the page below. */
  [Paths.NESTRA_FEEDBACK]: { presentation: 'transparentModal', animation: 'none' },
  [Paths.NESTRA_EMERGENCY_FUND_EDIT]: fromBottom,
  [Paths.NESTRA_OPERATIONS_ADD_MONEY_AMOUNT]: fromBottom,
  [Paths.NESTRA_OPERATIONS_WITHDRAW_MONEY_AMOUNT]: fromBottom,
  [Paths.NESTRA_RULES_ADD_RULES]: fromBottom,
  [Paths.NESTRA_RULES_EDIT_RULES]: fromBottom,
  [Paths.NESTRA_ONBOARDING_NAVIGATION]: fromBottom,
};
