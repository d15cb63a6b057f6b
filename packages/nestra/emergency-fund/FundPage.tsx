import { ContainerWhiteGrow, Header, KeyboardAwareScrollContainer } from '@vantor/core/screen-kit';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

/** A page that asks something about the emergency fund. */
export const FundPage = ({ children }: { children: ReactNode }) => {
  const { t } = useTranslation();
  return (
    <ContainerWhiteGrow>
      <Header headerTitle={t('nestra.emergencyFund.header')} />
      <KeyboardAwareScrollContainer>{children}</KeyboardAwareScrollContainer>
    </ContainerWhiteGrow>
  );
};
