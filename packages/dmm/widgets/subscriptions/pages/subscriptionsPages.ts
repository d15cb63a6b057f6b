/*
 * Ties the three subscription paths to their pages for the navigation, each behind a function that
 * returns the component.
 */
import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { SubscriptionDetailPage } from './SubscriptionDetailPage.tsx';
import { SubscriptionEmptyStatePage } from './SubscriptionEmptyStatePage.tsx';
import { SubscriptionsDetailPage } from './SubscriptionsDetailPage.tsx';

/**
 * The satisfies check tests the map against the parameter list and still keeps its exact keys in
 * the type.
 */
export const subscriptionsPages = {
  [DMMPaths.DMM_SUBSCRIPTIONS_LIST]: () => SubscriptionsDetailPage,
  [DMMPaths.DMM_SUBSCRIPTION_DETAIL]: () => SubscriptionDetailPage,
  [DMMPaths.DMM_SUBSCRIPTION_EMPTY_STATE]: () => SubscriptionEmptyStatePage,
} satisfies Pages<DmmParamList>;
