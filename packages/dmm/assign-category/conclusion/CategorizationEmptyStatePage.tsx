import { ContainerWhiteGrow } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { EmptyStateWithHeader } from '#components/empty-state/EmptyStateWithHeader.tsx';

/** Opened in place of the cards when every transaction has a category. */
export const CategorizationEmptyStatePage = () => {
  const { t } = useTranslation();
  return (
    <ContainerWhiteGrow>
      <EmptyStateWithHeader header={t('DMM.categorization.conclusion.header')} text={t('DMM.categorization.empty')} />
    </ContainerWhiteGrow>
  );
};
