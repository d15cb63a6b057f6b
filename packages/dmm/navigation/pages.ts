import type { Pages } from '@vantor/core/navigation';
import { accountsPages } from '#accounts/accountsPages.ts';
import { assignCategoryPages } from '#assign-category/assignCategoryPages.ts';
import { customCategoriesPages } from '#custom-categories/customCategoriesPages.ts';
import { cyclesPages } from '#cycles/cyclesPages.ts';
import { dashboardPages } from '#dashboard/dashboardPages.ts';
import { generalViewPages } from '#general-view/generalViewPages.ts';
import { offCyclePages } from '#off-cycle/offCyclePages.ts';
import { setupPages } from '#setup/setupPages.ts';
import { tagsPages } from '#tags/tagsPages.ts';
import { transactionDetailPages } from '#transaction-detail/transactionDetailPages.ts';
import { transactionEditPages } from '#transaction-edit/transactionEditPages.ts';
import { transactionsPages } from '#transactions/transactionsPages.ts';
import type { DmmParamList } from './DmmParamList.ts';

/** All pages of the flow: a record for each folder of them. */
export const pages: Pages<DmmParamList> = {
  ...accountsPages,
  ...assignCategoryPages,
  ...customCategoriesPages,
  ...cyclesPages,
  ...dashboardPages,
  ...generalViewPages,
  ...offCyclePages,
  ...setupPages,
  ...tagsPages,
  ...transactionDetailPages,
  ...transactionEditPages,
  ...transactionsPages,
};
