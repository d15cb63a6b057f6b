import { pxToNumber } from '@component-factory/base';
import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { CategoriesVerticalBars } from './CategoriesVerticalBars.tsx';
import { CycleCategories } from './CycleCategories.tsx';

const SpendingTopDetailHeader = () => {
  const { t } = useTranslation();
  const { goBack } = useDmmNavigation();
  const leave = () => {
    DmmFirebaseActionEventsCreators.widgetSpendingTop.back();
    goBack();
  };
  return <HeaderBase iconLeft title={t('DMM.dashboard.generalView.activity.widgets.spendingTop.title')} onPressLeft={leave} />;
};

/** What the selected cycle was spent on, the largest share first. */
export const SpendingTopDetailPage = () => {
  const { spacing } = useDesignSystemTheme();
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.widgetSpendingTop(), []));
  return (
    <ContainerWhiteGrow>
      <SpendingTopDetailHeader />
      <ScrollView contentContainerStyle={{ paddingBottom: pxToNumber(spacing.s8) }}>
        <CategoriesVerticalBars />
        <CycleCategories />
      </ScrollView>
    </ContainerWhiteGrow>
  );
};
