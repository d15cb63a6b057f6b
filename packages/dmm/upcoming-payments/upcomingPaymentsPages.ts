/*
 * Maps three upcoming-payment paths to the page components that show them. Each value is a
 * function that returns the component rather than the component itself, and `satisfies` checks the
 * map against DmmParamList without widening its type.
 */
import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { UpcomingPaymentDetailPage } from './detail/UpcomingPaymentDetailPage.tsx';
import { GeneralViewDetailUpcomingPaymentsPage } from './list/GeneralViewDetailUpcomingPaymentsPage.tsx';
import { UpcomingPaymentSettingsPage } from './settings/UpcomingPaymentSettingsPage.tsx';

export const upcomingPaymentsPages = {
  [DMMPaths.DMM_GENERAL_VIEW_DETAIL_UPCOMING_PAYMENTS]: () => GeneralViewDetailUpcomingPaymentsPage,
  [DMMPaths.DMM_UPCOMING_PAYMENT_DETAIL]: () => UpcomingPaymentDetailPage,
  [DMMPaths.DMM_SETTINGS_UPCOMING_PAYMENT]: () => UpcomingPaymentSettingsPage,
} satisfies Pages<DmmParamList>;
