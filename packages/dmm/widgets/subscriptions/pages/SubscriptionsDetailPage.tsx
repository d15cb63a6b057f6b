/*
 * Shows the full list of subscriptions, or what stands in for it. Subscriptions in the store are
 * listed whatever the request state is. When there are none, a successful request leads to the
 * empty page, and any other state leads to a skeleton or an offer to try again. The data comes
 * from the store through the same selectors and retry action that the dashboard card uses.
 */
import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow, TryAgain } from '@vantor/core/screen-kit';
import { TransactionListSkeleton } from '@vantor/core/widgets/skeletons';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { RequestState } from '#constants/RequestState.ts';
import { DMMActions } from '#state/actions.ts';
import { getSubscriptions, getSubscriptionsRequestState } from '#state/subscriptions/selectors.ts';
import { useWidgetRetry } from '#widgets/frame/useWidgetRetry.ts';
import { SubscriptionEmptyStatePage } from './SubscriptionEmptyStatePage.tsx';
import { SubscriptionsList } from './SubscriptionsList.tsx';
import { SubscriptionsListTitleInfo } from './SubscriptionsListTitleInfo.tsx';

const TEXTS = 'DMM.dashboard.generalView.activity.widgets.subscriptions';
/**
 * The skeleton can't know how many subscriptions will come, so its length is fixed.
 */
const SKELETON_ROWS = 5;
const CENTERED = { flex: 1, justifyContent: 'center' } as const;

/** The page may be open before the first answer has come. */
const Missing = () => {
  const { t } = useTranslation();
  const requestState = useSelector(getSubscriptionsRequestState);
  const { retry, isLoading } = useWidgetRetry(DMMActions.subscriptions.fetchSubscriptionsRequest);
  // Loading is checked first, so the error text gives way to the skeleton while a retry runs.
  // Every state that gets past this line ends in the offer to try again.
  if (isLoading || requestState === RequestState.LOADING) return <TransactionListSkeleton rows={SKELETON_ROWS} />;
  return <TryAgain text={t(`${TEXTS}.errorText`)} label={t('DMM.tags.toasts.retryButton')} onPress={retry} styles={CENTERED} />;
};

/** All payments that come back. */
export const SubscriptionsDetailPage = () => {
  const { t } = useTranslation();
  const subscriptions = useSelector(getSubscriptions);
  const requestState = useSelector(getSubscriptionsRequestState);
  // The effect stands above the early return, so the screen event is also sent when the empty page
  // is shown.
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.widgetSubscriptions(), []));

  const isEmpty = subscriptions.length === 0;
  // An empty array alone proves nothing, as it may be that no answer has come yet. Just a
  // successful request shows that the customer has no subscriptions.
  if (isEmpty && requestState === RequestState.SUCCESS) return <SubscriptionEmptyStatePage />;
  return (
    <ContainerWhiteGrow>
      <HeaderBase iconLeft title={t(`${TEXTS}.subscriptionsList.header`)} />
      {isEmpty ? (
        <Missing />
      ) : (
        <ScrollView>
          <SubscriptionsListTitleInfo count={subscriptions.length} />
          <SubscriptionsList subscriptions={subscriptions} />
        </ScrollView>
      )}
    </ContainerWhiteGrow>
  );
};
