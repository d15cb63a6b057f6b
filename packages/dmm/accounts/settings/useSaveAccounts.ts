import { xor } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { useRecalculation } from '#components/recalculation/useRecalculation.ts';
import { getAccountsFilteredSelected, selectSelectedAccounts, selectSelectedOpenBankingAccounts } from '#state/accounts/selectors.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { useAccountsEditingContext } from '../editing/AccountsEditingContext.tsx';

const { accounts, global } = DMMActions;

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
    const isTaken = await recalculate({
      send: () => submitChanges(isPreviousCycle),
      isMade: (state) => xor([...selectSelectedAccounts(state), ...selectSelectedOpenBankingAccounts(state)], chosenIds ?? []).length === 0,
    });
    const isFiltered = filter.length > 0 && getAccountsFilteredSelected(store.getState()) === filter; // none was chosen meanwhile
    if (!isTaken || !isFiltered) return;
    store.dispatch(accounts.changeAccountsFilteredSelected([]));
    store.dispatch(global.clearAfterFilteringAccounts());
    store.dispatch(global.getDmmRequest({ showLoading: true }));
  };
  return { status, save };
};
