import { Box } from '@component-factory/base';
import { useFocusEffect } from '@react-navigation/native';
import { ContinueButton } from '@vantor/core/screen-kit';
import { useCallback, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { EventLabelImageVaultType, NestraFirebaseActionEventsCreators, NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { Input } from '#goal-picture/Input.tsx';
import { useCustomCategories } from '#goal-picture/useCustomCategories.ts';
import { useUploadGoalImage } from '#goal-picture/useUploadGoalImage.ts';
import { StepPage } from '#new-goal/StepPage.tsx';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { ChipsCarouselNameImage } from './ChipsCarouselNameImage.tsx';
import { CreateGoalNameImageTitle } from './CreateGoalNameImageTitle.tsx';
import { CreateGoalSelectedImage } from './CreateGoalSelectedImage.tsx';

const { goalName: events } = NestraFirebaseActionEventsCreators;

/** Asks for the new goal's name and picture. */
export const NameImagePage = () => {
  const dispatch = useDispatch();
  const { navigate } = useNestraNavigation();
  const categories = useCustomCategories();
  const chosenCategoryId = useSelector(({ appState }: NestraRootState) => appState.nestra.categoryIdSelected);
  const [categoryId, setCategoryId] = useState(chosenCategoryId);
  const [name, setName] = useState('');
  const picture = useUploadGoalImage({ categories, categoryId, onClick: events.chooseImage });
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators.goalName(), []));

  const category = categories.data[categoryId];
  const suggestions = category?.suggestions ?? [];
  const changeCategory = (id: string) => {
    setName('');
    setCategoryId(id);
  };
  const goOn = () => {
    if (category?.name) events.categoryName(category.name);
    events.goalName(name);
    events.continueImage(picture.photo ? EventLabelImageVaultType.CUSTOM : EventLabelImageVaultType.DEFAULT);
    dispatch(NestraActions.setCurrentEditVaultCustomImage(picture.photo ?? {}));
    dispatch(NestraActions.updateCategoryIdSelected(categoryId));
    navigate(NestraPaths.NESTRA_NEW_GOAL_AMOUNT, { newGoalName: name });
  };
  return (
    <StepPage>
      <CreateGoalNameImageTitle />
      <CreateGoalSelectedImage categories={categories} categoryId={categoryId} picture={picture} onChangeIdSelected={changeCategory} />
      <Input newGoalName={name} onChangeNewGoalName={setName} />
      <ChipsCarouselNameImage
        testIdAll="nestra-image-name-chip"
        items={suggestions}
        indexSelected={suggestions.indexOf(name)}
        onChangeValueSelected={setName}
      />
      <Box styles={{ flexGrow: 1, alignItems: 'flex-end' }}>
        <ContinueButton button={{ testID: 'nestra-image-name-main-button', disabled: !name.trim() || picture.isLoading, onPress: goOn }} />
      </Box>
    </StepPage>
  );
};
