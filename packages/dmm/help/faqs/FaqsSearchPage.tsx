import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow } from '@vantor/core/screen-kit';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { useSharedValue } from 'react-native-reanimated';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { FadingHeader } from '#components/header/FadingHeader.tsx';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { FaqsSearchList } from './FaqsSearchList.tsx';

/** Help with the finance manager: its tours, the answers to frequent questions, and the way to the bank. */
export const FaqsSearchPage = () => {
  const { t } = useTranslation();
  const { goBack } = useDmmNavigation();
  const scrollY = useSharedValue(0);
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.faqs(), []));

  const leave = () => {
    DmmFirebaseActionEventsCreators.faqs.back();
    goBack();
  };
  return (
    <ContainerWhiteGrow disableSafeAreaBottom>
      <FadingHeader title={t('DMM.faqs.headerTitle')} scrollY={scrollY} onPressLeft={leave} />
      <FaqsSearchList scrollY={scrollY} />
    </ContainerWhiteGrow>
  );
};
