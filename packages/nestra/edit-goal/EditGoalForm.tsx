import { Box } from '@component-factory/base';
import { ChipsCarousel, ContinueButton } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { Input } from '#goal-picture/Input.tsx';
import { ItemImageCarousel } from '#goal-picture/ItemImageCarousel.tsx';
import { useUploadGoalImage } from '#goal-picture/useUploadGoalImage.ts';
import { Locked } from '#money/Locked.tsx';
import type { CategoryTable, Vault } from '#records/types.ts';
import { EditGoalFields } from './EditGoalFields.tsx';
import { useGoalForm } from './useGoalForm.ts';
import { useSaveGoal } from './useSaveGoal.ts';

const { chooseImage } = NestraFirebaseActionEventsCreators.editGoal;

export const EditGoalForm = ({ vault, categories }: { vault: Vault; categories: CategoryTable }) => {
  const { t } = useTranslation();
  const form = useGoalForm(vault, categories);
  const { name, setName, categoryId, setCategoryId, keepCategory, edited } = form;
  const picture = useUploadGoalImage({ categories, categoryId, vault, onClick: chooseImage, onPick: keepCategory });
  const { save, operationStatus } = useSaveGoal(vault, form, picture);

  const suggestions = categories.data[categoryId]?.suggestions ?? [];
  /** A photo can be saved again, as it can be taken away. */
  const hasPhoto = picture.photo !== undefined || vault.imageId !== undefined;
  const isEdited = hasPhoto || Object.values(edited).includes(true);
  return (
    <>
      <Locked isLocked={operationStatus !== undefined}>
        <ItemImageCarousel categories={categories} categoryId={categoryId} picture={picture} onChangeIdSelected={setCategoryId} />
        <Input newGoalName={name} onChangeNewGoalName={setName} />
        <Box>
          <ChipsCarousel items={suggestions} indexSelected={suggestions.indexOf(name)} onChangeValueSelected={setName} />
        </Box>
        <EditGoalFields {...form} />
      </Locked>
      <Box styles={{ flexGrow: 1, alignItems: 'flex-end' }}>
        <ContinueButton
          button={{
            testID: 'nestra-edit-goal-button',
            children: t('shared.security.confirm'),
            state: operationStatus,
            // An amount that couldn't be read would be lost with the others.
            disabled: !name.trim() || Number.isNaN(form.amount) || picture.isLoading || !isEdited,
            onPress: () => void save(),
          }}
        />
      </Box>
    </>
  );
};
