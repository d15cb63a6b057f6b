import { ContainerWhiteGrow } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { EmptyStateWithHeader } from '#components/empty-state/EmptyStateWithHeader.tsx';

/** Takes the place of the categories while the selected cycle has no spending. */
export const SpendingTopEmptyStatePage = () => {
  const { t } = useTranslation();
  return (
    <ContainerWhiteGrow>
      <EmptyStateWithHeader
        header={t('DMM.dashboard.generalView.activity.widgets.spendingTop.title')}
        text={t('DMM.dashboard.generalView.activity.widgets.spendingTop.emptyState')}
      />
    </ContainerWhiteGrow>
  );
};
