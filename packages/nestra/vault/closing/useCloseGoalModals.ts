import { Exclamation } from '@component-factory/icons/aurelle';
import { useModalContext } from '@vantor/core/screen-kit';
import { sleep } from '@vantor/core/utilities';
import { useTranslation } from 'react-i18next';
import { useDispatch, useStore } from 'react-redux';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { MODAL_LEAVES, useAfterModal } from '#components/useAfterModal.ts';
import { useLoaderWhile } from '#components/useLoaderWhile.ts';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import type { Vault } from '#records/types.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { NestraService } from '#service/NestraService.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { selectSelectedVault } from '#state/selectors.ts';
import { useCommit } from '#vault-changes/useCommit.ts';

interface CloseGoalOptions {
  /** The modal is open. */
  onPressModal?: () => void;
}

const events = NestraFirebaseActionEventsCreators.timelineCloseGoal;

/** Closes a vault, whose money goes to the money box. The customer waits for it. */
const useCloseVault = () => {
  const dispatch = useDispatch();
  const accountId = useSelectedAccountId();
  const { goToDashboard } = useNestraNavigation();
  const { commit, isRunning } = useCommit();
  useLoaderWhile(isRunning);

  return ({ id: vaultId }: Vault) => {
    const send = async () => {
      const [outcome] = await Promise.all([NestraService.closeVaultOperation({ accountId, vaultId }), sleep(MODAL_LEAVES)]);
      return outcome;
    };
    const leave = () => {
      goToDashboard();
      dispatch(NestraActions.noteVaultClosed({ accountId, vaultId }));
    };
    return commit({ send, leave });
  };
};

/** Answers what asks the customer whether to close the selected vault. Its rules have to go first. */
export const useCloseGoalModals = ({ onPressModal }: CloseGoalOptions = {}): (() => void) => {
  const { t } = useTranslation();
  const store = useStore<NestraRootState>();
  const { openInfoModal } = useModalContext();
  const { navigate } = useNestraNavigation();
  const closeVault = useCloseVault();
  const { choose, canAsk } = useAfterModal();

  const goToRules = () => choose(() => navigate(NestraPaths.NESTRA_RULES_ADD_RULES));
  const ask = (vault: Vault) => {
    const hasRules = vault.recurringScheduleTransfers.length > 0;
    const texts = `nestra.manageGoal.${hasRules ? 'deleteWithRulesModal' : 'modal'}` as const;
    const close = () => {
      events.ok();
      void closeVault(vault);
    };
    openInfoModal({
      icon: Exclamation.Outline,
      title: t(`${texts}.title`, { customName: vault.name }),
      description: hasRules || vault.balance === 0 ? undefined : t('nestra.manageGoal.modal.body'),
      primaryButton: { label: t(`${texts}.button`), onPress: hasRules ? goToRules : close },
      secondaryButton: { label: t(`${texts}.link`), onPress: events.goBack },
    });
  };
  return () => {
    const vault = selectSelectedVault(store.getState());
    if (vault && canAsk()) ask(vault);
    onPressModal?.();
  };
};
