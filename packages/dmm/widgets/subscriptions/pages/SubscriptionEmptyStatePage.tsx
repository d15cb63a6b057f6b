import { ContainerWhiteGrow } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { EmptyStateWithHeader } from '#components/empty-state/EmptyStateWithHeader.tsx';

const TEXTS = 'DMM.dashboard.generalView.activity.widgets.subscriptions';

/** Stands in place of the subscriptions of a customer who has none. */
export const SubscriptionEmptyStatePage = () => {
  const { t } = useTranslation();
  return (
    <ContainerWhiteGrow>
      <EmptyStateWithHeader header={t(`${TEXTS}.title`)} text={t(`${TEXTS}.emptyState`)} />
    </ContainerWhiteGrow>
  );
};
