import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { type GoalPhoto, renewPhoto } from '#goal-picture/sentPhotos.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { NestraService } from '#service/NestraService.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { useCommit } from '#vault-changes/useCommit.ts';
import { useUpdateCurrentVault } from '#vault-changes/useUpdateCurrentVault.ts';

export interface NewGoalOptions {
  newGoalName: string;
  /** 0 for none. */
  newGoalAmount: number;
  /** Gets ready what follows the creation, and answers the way there. */
  prepareNext: (date?: Date) => Promise<() => void>;
}

const { createGoalWithAmount, createGoalWithoutAmount, createGoalDate } = NestraFirebaseActionEventsCreators;

const report = (amount: number, date?: Date): void => {
  if (amount && date) createGoalWithAmount.continueWithAmountWithDate();
  else if (amount) createGoalWithAmount.continueWithAmountWithoutDate();
  else if (date) createGoalWithoutAmount.continueWithoutAmountWithDate();
  else createGoalWithoutAmount.continueWithoutAmountWithoutDate();
};

/** Creates the goal, once: whoever comes back to the page afterwards is led to the goal. */
export const useCreateGoal = ({ newGoalName: name, newGoalAmount, prepareNext }: NewGoalOptions) => {
  const dispatch = useDispatch();
  const accountId = useSelectedAccountId();
  const { categoryIdSelected: category, customImages } = useSelector(({ appState }: NestraRootState) => appState.nestra);
  const { imageId, imagePath } = customImages?.currentEditVaultCustomImage ?? {};
  const { commit, operationStatus } = useCommit();
  const updateVault = useUpdateCurrentVault();
  const { resetToVault } = useNestraNavigation();

  const createdId = useRef<number>(undefined);
  useFocusEffect(
    useCallback(() => {
      if (createdId.current === undefined) return;
      dispatch(NestraActions.updateVaultIdSelected(createdId.current));
      resetToVault();
    }, [dispatch, resetToVault]),
  );

  const create = (date?: Date) => {
    let goOn = () => resetToVault();
    let photo: GoalPhoto | undefined = imageId ? { imageId, imagePath } : undefined;
    return commit({
      send: async () => {
        report(newGoalAmount, date);
        photo = await renewPhoto(accountId, 0, photo);
        const picture = { useCustomImage: photo !== undefined, removeCustomImage: false };
        const goal = { name, category, targetBalance: newGoalAmount, targetDate: date?.toISOString() };
        return NestraService.createVaultOperation({ accountId, ...goal, ...picture });
      },
      settle: async ({ vaultId }) => {
        createGoalDate.createGoal(String(newGoalAmount));
        if (photo?.imagePath)
          dispatch(NestraActions.updateVaultCustomImage({ vaultId, imageId: photo.imageId, imagePath: photo.imagePath }));
        const [next] = await Promise.all([prepareNext(date), updateVault({ vaultId, setCurrentVault: true })]);
        goOn = next;
      },
      leave: ({ vaultId }) => {
        createdId.current = vaultId;
        goOn();
      },
    });
  };
  return { create, operationStatus };
};
