/*
 * Shows one subscription with its details, the way to cancel it and the payments made for it. The
 * subscription arrives whole in the route's parameters, but its payments are looked up in the
 * store by their ids. They are grouped into rows for the list, and the details above them are
 * passed in as the list's header. Opening the page therefore needs a subscription in the
 * parameters, and payments appear once the store holds them.
 */
import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow } from '@vantor/core/screen-kit';
import { useCallback, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import type { DMMPaths } from '#navigation/DMMPaths.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { OperationDynamicProperties } from '#operation-properties/index.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { NONE } from '#state/none.ts';
import type { DmmSubscription } from '#state/subscriptions/types.ts';
import { selectSearchTransactionsByIds } from '#state/transactions/selectors.ts';
import { TagsCoachMark } from '#transactions/hints/TagsCoachMark.tsx';
import { TransactionsListSections } from '#transactions/index.ts';
import { getTransactionsByDateV2 } from './getTransactionsByDateV2.ts';
import { SubscriptionDetailAlert } from './SubscriptionDetailAlert.tsx';
import { SubscriptionDetailImage } from './SubscriptionDetailImage.tsx';
import { SubscriptionDetailInfoBlock } from './SubscriptionDetailInfoBlock.tsx';
import { TransactionsListEmptyState } from './TransactionsListEmptyState.tsx';

const TEXTS = 'DMM.dashboard.generalView.activity.widgets.subscriptions.subscriptionDetail';

/**
 * The title of the payments stays when the alert above it draws nothing, since the alert decides
 * for itself whether the address can be used. Tags are hidden among the properties.
 */
const Header = ({ subscription }: { subscription: DmmSubscription }) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column' }}>
      <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pt: 's4', pb: 's7', gap: 's6' }}>
        <SubscriptionDetailImage logo={subscription.logo} />
        <SubscriptionDetailInfoBlock {...subscription} />
      </Box>
      <OperationDynamicProperties operationProperties={subscription.properties} showLastDivider hideTags />
      <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pt: 's7', gap: 's7' }}>
        <SubscriptionDetailAlert cancelationUrl={subscription.cancelationUrl} />
        <Typography accessibilityRole="header" appearance="subtitle-200-02" colorToken="primary-light">
          {t(`${TEXTS}.title`)}
        </Typography>
      </Box>
      <TagsCoachMark />
    </Box>
  );
};

/** A payment that comes back: what it is, how to end it, and each time it was made. */
export const SubscriptionDetailPage = () => {
  const { t } = useTranslation();
  // This is the subscription as it was when the page was opened; a later change to it in the store
  // doesn't reach these parameters.
  const { subscription } = useRouteDMM<typeof DMMPaths.DMM_SUBSCRIPTION_DETAIL>().params;
  // The ids also decide about the empty text. It is shown when there are no ids at all; when there
  // are ids whose payments the store doesn't hold, the list stays without that text, so the page
  // doesn't claim that nothing was paid.
  const { transactionsIds } = subscription;
  // NONE is a shared constant, unlike a fresh [] that would be a new reference on every render and
  // make the memo below compute its rows again.
  const payments = useSelector((state: DmmRootState) => selectSearchTransactionsByIds(state, transactionsIds)) ?? NONE;
  const rows = useMemo(() => getTransactionsByDateV2(payments), [payments]);
  // The screen event is sent every time the page gains focus, so also on coming back from another
  // page. useCallback with no dependencies keeps the effect from running again on each render
  // while the page has focus.
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.widgetSubscriptionsDetail(), []));
  return (
    <ContainerWhiteGrow>
      <HeaderBase iconLeft />
      <TransactionsListSections
        headerAboveSearch
        data={rows}
        iconSize="large"
        listHeaderComponent={<Header subscription={subscription} />}
        listEmptyComponent={
          transactionsIds.length === 0 && <TransactionsListEmptyState text={t(`${TEXTS}.emptyState`)} bottomSpace="s13" />
        }
      />
    </ContainerWhiteGrow>
  );
};
