/*
 * Shows the dashboard card for subscriptions: a title, up to three rows and, when there are more,
 * a link to the whole list. The rows and the request state come from the store, while
 * useWidgetRetry supplies the action that asks again and tells whether it is under way. A failed
 * request replaces the card's content with an error that can be retried. Otherwise the number of
 * subscriptions decides the card's height, where a press leads and whether the empty text is
 * shown.
 */
import { Box } from '@component-factory/base';
import { Link } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { RequestState } from '#constants/RequestState.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMActions } from '#state/actions.ts';
import { getSubscriptions, getSubscriptionsRequestState } from '#state/subscriptions/selectors.ts';
import { DashboardCardWidget } from '#widgets/frame/DashboardCardWidget.tsx';
import { Error } from '#widgets/frame/Error.tsx';
import { useWidgetPress } from '#widgets/frame/useWidgetPress.ts';
import { useWidgetRetry } from '#widgets/frame/useWidgetRetry.ts';
import { WidgetContent } from '#widgets/frame/WidgetContent.tsx';
import { WidgetSizes } from '#widgets/frame/WidgetSizes.ts';
import { WidgetTitle } from '#widgets/frame/WidgetTitle.tsx';
import { Subscription } from './Subscription.tsx';
import { SubscriptionsWidgetEmptyState } from './SubscriptionsWidgetEmptyState.tsx';

/**
 * The constants are taken out of DMMPaths once, because the press target, the check with canOpen
 * and the link's navigation refer to them.
 */
const { DMM_SUBSCRIPTIONS_LIST, DMM_SUBSCRIPTION_EMPTY_STATE } = DMMPaths;
const SHOWN_SUBSCRIPTIONS = 3;

/**
 * The height follows the rows drawn: 4 subscriptions give M, since the link below needs room as
 * well, exactly 3 give S, and 0, 1 or 2 give XS.
 */
const heightFor = (count: number) => {
  if (count > SHOWN_SUBSCRIPTIONS) return WidgetSizes.M;
  return count === SHOWN_SUBSCRIPTIONS ? WidgetSizes.S : WidgetSizes.XS;
};

/** The payments that come back. */
export const Subscriptions = () => {
  const { t } = useTranslation();
  const { navigate, canOpen } = useDmmNavigation();
  const subscriptions = useSelector(getSubscriptions);
  const requestState = useSelector(getSubscriptionsRequestState);
  const { retry, isLoading: isAsking } = useWidgetRetry(DMMActions.subscriptions.fetchSubscriptionsRequest);
  // Either source is enough to count as loading: the retry hook's own flag or the request state in
  // the store.
  const isLoading = isAsking || requestState === RequestState.LOADING;
  const count = subscriptions.length;
  // The target depends on the count at this render, so a card without subscriptions opens the
  // empty page instead of the list. The hook has to stay above the early return for errors, as
  // React needs the same hooks in the same order on every render.
  const press = useWidgetPress('subscriptions', count === 0 ? DMM_SUBSCRIPTION_EMPTY_STATE : DMM_SUBSCRIPTIONS_LIST);
  const title = t('DMM.dashboard.generalView.activity.widgets.subscriptions.title');

  if (requestState === RequestState.ERROR) {
    return (
      <DashboardCardWidget height={WidgetSizes.XS}>
        <Error title={title} onPress={retry} />
      </DashboardCardWidget>
    );
  }
  // A shorter list is returned whole by slice. The last row is found by comparing objects with
  // shown.at(-1), so with 5 subscriptions it is the third that is marked last, not the fifth.
  const shown = subscriptions.slice(0, SHOWN_SUBSCRIPTIONS);
  return (
    <DashboardCardWidget height={isLoading ? WidgetSizes.M : heightFor(count)} isLoading={isLoading}>
      <WidgetContent onPress={press} sx={{ pt: 's3' }}>
        <WidgetTitle sx={{ mb: 's7' }}>{title}</WidgetTitle>
        {shown.map((subscription) => (
          <Subscription
            key={subscription.clientSubscriptionId}
            subscription={subscription}
            isLastSubscription={subscription === shown.at(-1)}
          />
        ))}
        {count === 0 && <SubscriptionsWidgetEmptyState />}
      </WidgetContent>
      {count > SHOWN_SUBSCRIPTIONS && canOpen(DMM_SUBSCRIPTIONS_LIST) && (
        <Box sx={{ justifyContent: 'center', mt: 's7' }}>
          <Link
            size="small"
            middleContent={t('DMM.dashboard.generalView.activity.widgets.subscriptions.button')}
            onPress={() => navigate(DMM_SUBSCRIPTIONS_LIST)}
          />
        </Box>
      )}
    </DashboardCardWidget>
  );
};
