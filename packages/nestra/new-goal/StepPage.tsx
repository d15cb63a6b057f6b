import { ContainerWhiteGrow, Header, KeyboardAwareScrollContainer } from '@vantor/core/screen-kit';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { useQuitModal } from '#navigation/useQuitModal.ts';

/** A page that asks something about the new goal. Its cross asks whether to give the goal up. */
export const StepPage = ({ children }: { children: ReactNode }) => {
  const { t } = useTranslation();
  const askToQuit = useQuitModal();
  return (
    <ContainerWhiteGrow>
      <Header headerTitle={t('nestra.newGoal.headerTitle')} onPressClose={askToQuit} />
      <KeyboardAwareScrollContainer>{children}</KeyboardAwareScrollContainer>
    </ContainerWhiteGrow>
  );
};
