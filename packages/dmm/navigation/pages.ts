import type { Pages } from '@vantor/core/navigation';
import { accountsPages } from '#accounts/accountsPages.ts';
import { assignCategoryPages } from '#assign-category/assignCategoryPages.ts';
import { createBudgetPages } from '#budgets/create/createBudgetPages.ts';
import { detailBudgetPages } from '#budgets/detail/detailBudgetPages.ts';
import { editBudgetPages } from '#budgets/edit/editBudgetPages.ts';
import { categoryDetailPages } from '#category-detail/categoryDetailPages.ts';
import { customActivityPages } from '#custom-activity/customActivityPages.ts';
import { customCategoriesPages } from '#custom-categories/customCategoriesPages.ts';
import { cyclesPages } from '#cycles/cyclesPages.ts';
import { dashboardPages } from '#dashboard/dashboardPages.ts';
import { detailsViewPages } from '#details-view/detailsViewPages.ts';
import { generalViewPages } from '#general-view/generalViewPages.ts';
import { helpPages } from '#help/helpPages.ts';
import { offCyclePages } from '#off-cycle/offCyclePages.ts';
import { setupPages } from '#setup/setupPages.ts';
import { subscriptionsPages } from '#widgets/subscriptions/pages/subscriptionsPages.ts';
import { tagsPages } from '#tags/tagsPages.ts';
import { transactionDetailPages } from '#transaction-detail/transactionDetailPages.ts';
import { transactionEditPages } from '#transaction-edit/transactionEditPages.ts';
import { transactionsPages } from '#transactions/transactionsPages.ts';
import { upcomingPaymentsPages } from '#upcoming-payments/upcomingPaymentsPages.ts';
import { walkthroughPages } from '#walkthrough/walkthroughPages.ts';
import { widgetDetailPages } from '#widgets/widgetDetailPages.ts';
import type { DmmParamList } from './DmmParamList.ts';
import type { DMMPaths } from './DMMPaths.ts';

/** The setup's stack isn't a page of its own, and nothing compares months yet. */
type WithoutPage = typeof DMMPaths.DMM_SETUP_ON_BOARDING_NAVIGATION | typeof DMMPaths.DMM_MONTH_COMPARATOR;
type All = Required<Pages<Omit<DmmParamList, WithoutPage>>>;

/** All pages of the flow: a record for each folder of them. */
export const pages: Pages<DmmParamList> = {
  ...accountsPages,
  ...assignCategoryPages,
  ...categoryDetailPages,
  ...createBudgetPages,
  ...customActivityPages,
  ...customCategoriesPages,
  ...cyclesPages,
  ...dashboardPages,
  ...detailBudgetPages,
  ...editBudgetPages,
  ...detailsViewPages,
  ...generalViewPages,
  ...helpPages,
  ...offCyclePages,
  ...setupPages,
  ...subscriptionsPages,
  ...tagsPages,
  ...transactionDetailPages,
  ...transactionEditPages,
  ...transactionsPages,
  ...upcomingPaymentsPages,
  ...walkthroughPages,
  ...widgetDetailPages,
} satisfies All;
