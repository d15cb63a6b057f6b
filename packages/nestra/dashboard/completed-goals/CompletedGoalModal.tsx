import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useModalContext } from '@vantor/core/screen-kit';
import { noop } from 'es-toolkit';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { ActivityType } from '#enums/ActivityType.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { NestraService } from '#service/NestraService.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { selectVaults } from '#state/selectors.ts';
import { CompletedGoalModalImage } from './CompletedGoalModalImage.tsx';

const OPENING_DELAY = 150;
const CLOSING = 750;

interface Progress {
  told: readonly number[];
  /** The account that a modal tells of right now. */
  openFor?: number;
}

/** The next vault of the selected account whose goal was reached. */
const useNextVault = ({ isReady, told }: { isReady: boolean; told: readonly number[] }) => {
  const isFocused = useIsFocused();
  const vaults = useSelector(selectVaults);
  const unseenIds = useSelector(({ appState }: NestraRootState) => appState.nestra.unseenCompletedGoalsVaultIds);
  if (!isReady || !isFocused) return undefined;
  const id = unseenIds?.find((unseen) => !told.includes(unseen) && vaults.some((vault) => vault.id === unseen));
  return vaults.find((vault) => vault.id === id);
};

/** Tells of the goals that were reached since the last visit, one after the other and each once. */
export const CompletedGoalModal = ({ isDashboardLoaded }: { isDashboardLoaded: boolean }) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { openModal, closeModal } = useModalContext();
  const { navigate, canOpen } = useNestraNavigation();
  const accountId = useSelectedAccountId();
  const [{ told, openFor }, setProgress] = useState<Progress>({ told: [] });
  const vault = useNextVault({ isReady: isDashboardLoaded && openFor !== accountId, told });
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);

  const goOn = useCallback(() => setProgress((progress) => ({ told: progress.told })), []);
  // A modal that was closed by a press beside it holds the account's others back until the next visit.
  useFocusEffect(
    useCallback(
      () => () => {
        clearTimeout(leaving.current);
        goOn();
      },
      [goOn],
    ),
  );

  const tell = useEffectEvent(() => {
    if (!vault) return;
    const { id: vaultId } = vault;
    const close = () => {
      closeModal();
      NestraService.logActivity({ activityType: ActivityType.ViewCompletedGoalBanner, vaultId }).catch(noop); // logged already
    };
    const cancel = () => {
      close();
      goOn();
    };
    const confirm = () => {
      close();
      dispatch(NestraActions.updateVaultIdSelected(vaultId));
      dispatch(NestraActions.cleanUnseenCompletedGoalsVaultIds());
      leaving.current = setTimeout(() => navigate(NestraPaths.NESTRA_MANAGE_GOAL), CLOSING);
    };
    const ok = { label: t('nestra.dashboard.modalCompletedGoal.cancel'), onPress: cancel };
    const see = { label: t('nestra.dashboard.modalCompletedGoal.confirm'), onPress: confirm };
    const canSee = canOpen(NestraPaths.NESTRA_MANAGE_GOAL);
    openModal({
      label: t('nestra.dashboard.modalCompletedGoal.title2'),
      image: <CompletedGoalModalImage unseenCompletedGoalVault={vault} />,
      primaryButton: canSee ? see : ok,
      secondaryButton: canSee ? ok : undefined,
    });
    setProgress({ told: [...told, vaultId], openFor: accountId });
  });
  const vaultId = vault?.id;
  useEffect(() => {
    if (vaultId === undefined) return undefined;
    const timer = setTimeout(() => tell(), OPENING_DELAY);
    return () => clearTimeout(timer);
  }, [vaultId]);
  return null;
};
