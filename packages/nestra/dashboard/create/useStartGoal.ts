import { useDispatch } from 'react-redux';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { NestraActions } from '#state/nestraSlice.ts';

/** Opens the first page of a new goal, with nothing left of another one. */
export const useStartGoal = () => {
  const dispatch = useDispatch();
  const { navigate } = useNestraNavigation();
  return () => {
    dispatch(NestraActions.updateVaultIdSelected(0));
    dispatch(NestraActions.setCurrentEditVaultCustomImage({}));
    navigate(NestraPaths.NESTRA_NEW_GOAL_CATEGORIES);
  };
};
