import type { Presentations } from '@vantor/core/navigation';
import type { NestraParamList } from '#routes/NestraParamList.ts';
import { NestraPaths as Paths } from '#routes/NestraPaths.ts';

const fromBottom = { animation: 'slide_from_bottom' } as const;

export const presentations: Presentations<NestraParamList> = {
  /** It lies over the page below. */
  [Paths.NESTRA_FEEDBACK]: { presentation: 'containedTransparentModal', animation: 'none' },
  [Paths.NESTRA_EMERGENCY_FUND_EDIT]: fromBottom,
  [Paths.NESTRA_OPERATIONS_ADD_MONEY_AMOUNT]: fromBottom,
  [Paths.NESTRA_OPERATIONS_WITHDRAW_MONEY_AMOUNT]: fromBottom,
  [Paths.NESTRA_RULES_ADD_RULES]: fromBottom,
  [Paths.NESTRA_RULES_EDIT_RULES]: fromBottom,
  [Paths.NESTRA_ONBOARDING_NAVIGATION]: fromBottom,
};
