import { xor } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { useRecalculation } from '#components/recalculation/useRecalculation.ts';
import { getAccountsFilteredSelected, selectSelectedAccounts, selectSelectedOpenBankingAccounts } from '#state/accounts/selectors.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { useAccountsEditingContext } from '../editing/AccountsEditingContext.tsx';

const { changeAccountsFilteredSelected } = DMMActions.accounts;

/** Has the chosen accounts analysed. The dashboard's filter goes: it may name others. */
export const useSaveAccounts = () => {
  const { t } = useTranslation();
  const store = useStore<DmmRootState>();
  const submitChanges = useAccountsEditingContext((value) => value.submitChanges);
  const chosenIds = useAccountsEditingContext((value) => value.localSelectedAccountsIds);
  const { status, recalculate } = useRecalculation({
    success: t('DMM.dashboardChangedConfigToast.accountsChangedSuccess'),
    failure: t('DMM.errorModal.settingAccounts.title'),
    closeFailure: t('DMM.errorModal.settingAccounts.button'),
  });
  const save = async (isPreviousCycle: boolean) => {
    if (!submitChanges) return;
    const filter = getAccountsFilteredSelected(store.getState());
    store.dispatch(changeAccountsFilteredSelected([]));
    const isTaken = await recalculate({
      send: () => submitChanges(isPreviousCycle),
      isMade: (state) => xor([...selectSelectedAccounts(state), ...selectSelectedOpenBankingAccounts(state)], chosenIds ?? []).length === 0,
    });
    const hasNewFilter = getAccountsFilteredSelected(store.getState()).length > 0; // chosen meanwhile
    if (!isTaken && !hasNewFilter) store.dispatch(changeAccountsFilteredSelected(filter));
  };
  return { status, save };
};
