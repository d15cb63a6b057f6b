/*
 * Ties the detail paths of performance, savings and top spending to their pages, each behind a
 * function that returns the component. Savings and top spending also have a page for when there is
 * nothing to show, and the card picks between the two paths. The satisfies check holds the entries
 * to the navigation's parameter list.
 */
import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { PerformanceDetailPage } from './performance/detail/PerformanceDetailPage.tsx';
import { SavedInvestedDetailPage } from './saved-invested/detail/SavedInvestedDetailPage.tsx';
import { SavedInvestedEmptyStatePage } from './saved-invested/detail/SavedInvestedEmptyStatePage.tsx';
import { SpendingTopDetailPage } from './spending-top/detail/SpendingTopDetailPage.tsx';
import { SpendingTopEmptyStatePage } from './spending-top/detail/SpendingTopEmptyStatePage.tsx';

/** What the dashboard's cards open. */
export const widgetDetailPages = {
  [DMMPaths.DMM_PERFORMANCE_DETAIL]: () => PerformanceDetailPage,
  [DMMPaths.DMM_SAVED_INVESTED_DETAIL]: () => SavedInvestedDetailPage,
  [DMMPaths.DMM_SAVED_INVESTED_EMPTY_STATE]: () => SavedInvestedEmptyStatePage,
  [DMMPaths.DMM_SPENDING_TOP_DETAIL]: () => SpendingTopDetailPage,
  [DMMPaths.DMM_SPENDING_TOP_EMPTY_STATE]: () => SpendingTopEmptyStatePage,
} satisfies Pages<DmmParamList>;
