import { useDispatch } from 'react-redux';
import { EventLabelImageVaultType, NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { type GoalPhoto, notePhotoSaved, renewPhoto } from '#goal-picture/sentPhotos.ts';
import type { GoalPicture } from '#goal-picture/useUploadGoalImage.ts';
import type { Vault } from '#records/types.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { NestraService } from '#service/NestraService.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { useCommit } from '#vault-changes/useCommit.ts';
import { useUpdateCurrentVault } from '#vault-changes/useUpdateCurrentVault.ts';
import type { GoalForm } from './useGoalForm.ts';

const { editGoal: events } = NestraFirebaseActionEventsCreators;

const report = ({ edited }: GoalForm, photo?: GoalPhoto): void => {
  if (edited.name) events.name();
  if (edited.category) events.category();
  if (edited.amount) events.editAmount();
  if (edited.date) events.editDate();
  events.confirmEditGoal();
  events.editImage(photo ? EventLabelImageVaultType.CUSTOM : EventLabelImageVaultType.DEFAULT);
};

/** Saves the goal as the form has it, and goes back to where the customer came from. */
export const useSaveGoal = ({ id: vaultId }: Vault, form: GoalForm, { photo, keep }: GoalPicture) => {
  const dispatch = useDispatch();
  const accountId = useSelectedAccountId();
  const { goBack, resetToVault } = useNestraNavigation();
  const { commit, operationStatus } = useCommit();
  const updateVault = useUpdateCurrentVault();

  const save = () => {
    let sent = photo;
    return commit({
      send: async () => {
        report(form, photo);
        sent = await renewPhoto(accountId, vaultId, photo);
        return NestraService.editVaultOperation({
          accountId,
          vaultId,
          name: form.name,
          targetBalance: form.amount,
          targetDate: form.date?.toISOString(),
          category: form.categoryId,
          useCustomImage: photo !== undefined,
          removeCustomImage: photo === undefined,
        });
      },
      settle: () => {
        notePhotoSaved(vaultId);
        keep(sent); // in sight until the goal is read again
        if (sent?.imagePath) dispatch(NestraActions.updateVaultCustomImage({ vaultId, imageId: sent.imageId, imagePath: sent.imagePath }));
        return updateVault({ vaultId });
      },
      leave: goBack,
      lookUp: () => resetToVault(),
    });
  };
  return { save, operationStatus };
};
