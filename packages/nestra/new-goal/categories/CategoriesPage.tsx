import { useFocusEffect } from '@react-navigation/native';
import { BesideDialog, ContainerWhiteGrow, Header } from '@vantor/core/screen-kit';
import type { OverlayScreenHandle } from '@vantor/core/widgets/expandable-drawer';
import { useCallback, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { NestraFirebaseActionEventsCreators, NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { DecideLaterForm } from '#decide-later/DecideLaterForm.tsx';
import { RetryCategories } from '#goal-picture/RetryCategories.tsx';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { selectDecideLater } from '#state/selectors.ts';
import { CategoriesGrid } from './CategoriesGrid.tsx';
import { DecideLaterButton } from './DecideLaterButton.tsx';
import { TitleCategories } from './TitleCategories.tsx';

/** Begins a new goal with what it is for. */
export const CategoriesPage = () => {
  const { t } = useTranslation();
  const categories = useSelector(({ appState }: NestraRootState) => appState.nestra.categories);
  const decideLater = useSelector(selectDecideLater);
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators.chooseCategory(), []));

  const form = useRef<OverlayScreenHandle>(null);
  const putAside = () => {
    NestraFirebaseActionEventsCreators.dashboard.decideLater();
    form.current?.show();
  };
  return (
    <ContainerWhiteGrow>
      <BesideDialog style={{ flex: 1 }}>
        <Header headerTitle={t('nestra.newGoal.headerTitle')} />
        <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
          <TitleCategories />
          {categories ? <CategoriesGrid categories={categories.custom} /> : <RetryCategories />}
          {decideLater && <DecideLaterButton imageUrl={decideLater.image} onDecideLaterHandle={putAside} />}
        </ScrollView>
      </BesideDialog>
      {decideLater && <DecideLaterForm refForm={form} onPressConfirm={() => form.current?.hide()} />}
    </ContainerWhiteGrow>
  );
};
