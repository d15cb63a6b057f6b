import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { EmptyStateBase, type EmptyStateBaseProps } from '#components/empty-state/EmptyStateBase.tsx';
import { RequestState } from '#constants/RequestState.ts';
import { getAccountsFilteredSelected } from '#state/accounts/selectors.ts';
import { DMMActions } from '#state/actions.ts';
import { TransactionsError } from '#transactions/list/TransactionsError.tsx';
import { TransactionsLoading } from '#transactions/list/TransactionsLoading.tsx';
import { useListedPayments } from './useListedPayments.ts';

const useLook = createLook<EmptyStateBaseProps['textBlock']>({
  tvq: { baseProps: { appearance: 'body-75-02', colorsLevel: 'neutralPrimary' }, boldProps: { appearance: 'microcopy-100-04' } },
  qx: { baseProps: { appearance: 'microcopy-100-01', colorsLevel: 'secondary' }, boldProps: { appearance: 'microcopy-100-01' } },
});

/** Stands in place of payments: there are none, or they aren't known. */
export const UpcomingPaymentsListEmptyState = ({ hasDaySelected }: { hasDaySelected: boolean }) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const look = useLook();
  const filterAccountIds = useSelector(getAccountsFilteredSelected);
  const { requestState, upcomingPaymentCollection, hasAtLeastOneUpcomingPaymentError } = useListedPayments();
  if (upcomingPaymentCollection.length === 0 && requestState === RequestState.LOADING) return <TransactionsLoading preview />;
  if (upcomingPaymentCollection.length === 0 && requestState === RequestState.ERROR) {
    const retry = () => dispatch(DMMActions.payments.fetchUpcomingPaymentsRequest({ filterAccountIds }));
    return <TransactionsError text={t('DMM.generalViewDetail.emptyState.failedPayments')} onPress={retry} />;
  }
  if (hasAtLeastOneUpcomingPaymentError) return null;
  const text = t(`DMM.generalViewDetail.emptyState.${hasDaySelected ? 'noScheduledPaymentsDay' : 'noScheduledPayments'}`);
  return <EmptyStateBase sx={{ mt: 's6', mb: 'mini' }} textBlock={{ ...look, text }} />;
};
