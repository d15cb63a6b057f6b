import { useDispatch, useSelector } from 'react-redux';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { selectNamedAccount } from '#state/selectors.ts';

/** Opens the first page of a new goal in the account that the dashboard names, with nothing left of another goal. */
export const useStartGoal = () => {
  const dispatch = useDispatch();
  const { navigate } = useNestraNavigation();
  const account = useSelector(selectNamedAccount);
  return () => {
    if (account) dispatch(NestraActions.updateAccountIdSelected(account.id));
    dispatch(NestraActions.updateVaultIdSelected(0));
    dispatch(NestraActions.setCurrentEditVaultCustomImage({}));
    navigate(NestraPaths.NESTRA_NEW_GOAL_CATEGORIES);
  };
};
