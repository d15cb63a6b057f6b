import { noop } from 'es-toolkit';
import { useDispatch, useSelector } from 'react-redux';
import type { DisclaimerType } from '#enums/DisclaimerType.ts';
import { NestraService } from '#service/NestraService.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { selectVaultDisclaimers } from '#state/selectors.ts';

/** Whether the selected vault has a tip, and how the customer closes it. */
export const useVaultDisclaimer = (type: DisclaimerType) => {
  const dispatch = useDispatch();
  const vaultId = useSelector(({ appState }: NestraRootState) => appState.nestra.selectedVaultId) ?? 0;
  const disclaimer = useSelector(selectVaultDisclaimers)?.find((one) => one.type === type);
  const handleCloseBanner = () => {
    dispatch(NestraActions.removeVaultDisclaimer({ type, vaultId }));
    const activityType = disclaimer?.onCloseActivity;
    if (activityType) NestraService.logActivity({ activityType, vaultId }).catch(noop); // logged already
  };
  return { bannerClosed: !disclaimer, handleCloseBanner };
};
