import { useSelector } from 'react-redux';
import type { DMMPaths } from '#navigation/DMMPaths.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { selectPaymentsOfAll } from '#state/budgets/selectors.ts';
import { getUpcomingPayments } from '#state/payments/selectors.ts';

/** What is known of the payments that the page lists: a budget's are those of all accounts, the others those of the dashboard. */
export const useListedPayments = () => {
  const { isForBudget } = useRouteDMM<typeof DMMPaths.DMM_GENERAL_VIEW_DETAIL_UPCOMING_PAYMENTS>().params ?? {};
  return useSelector(isForBudget ? selectPaymentsOfAll : getUpcomingPayments);
};
