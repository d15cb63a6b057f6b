import type { Pages } from '@vantor/core/navigation';
import { accountsPages } from '#accounts/accountsPages.ts';
import { cyclesPages } from '#cycles/cyclesPages.ts';
import { dashboardPages } from '#dashboard/dashboardPages.ts';
import { generalViewPages } from '#general-view/generalViewPages.ts';
import { offCyclePages } from '#off-cycle/offCyclePages.ts';
import { setupPages } from '#setup/setupPages.ts';
import { transactionEditPages } from '#transaction-edit/transactionEditPages.ts';
import { transactionsPages } from '#transactions/transactionsPages.ts';
import type { DmmParamList } from './DmmParamList.ts';

/** All pages of the flow: a record for each folder of them. */
export const pages: Pages<DmmParamList> = {
  ...accountsPages,
  ...cyclesPages,
  ...dashboardPages,
  ...generalViewPages,
  ...offCyclePages,
  ...setupPages,
  ...transactionEditPages,
  ...transactionsPages,
};
