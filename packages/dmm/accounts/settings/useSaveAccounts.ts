import { xor } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { useRecalculation } from '#components/recalculation/useRecalculation.ts';
import { selectSelectedAccounts, selectSelectedOpenBankingAccounts } from '#state/accounts/selectors.ts';
import { DMMActions } from '#state/actions.ts';
import { useAccountsEditingContext } from '../editing/AccountsEditingContext.tsx';

const showAllAccounts = DMMActions.accounts.changeAccountsFilteredSelected([]);

/** Has the chosen accounts analysed. The dashboard's filter goes: it may name others. */
export const useSaveAccounts = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const submitChanges = useAccountsEditingContext((value) => value.submitChanges);
  const chosenIds = useAccountsEditingContext((value) => value.localSelectedAccountsIds);
  const { status, recalculate } = useRecalculation({
    success: t('DMM.dashboardChangedConfigToast.accountsChangedSuccess'),
    failure: t('DMM.errorModal.settingAccounts.title'),
    closeFailure: t('DMM.errorModal.settingAccounts.button'),
  });
  const save = async (isPreviousCycle: boolean) => {
    if (!submitChanges) return;
    const isTaken = await recalculate({
      send: () => submitChanges(isPreviousCycle),
      show: showAllAccounts,
      isMade: (state) => xor([...selectSelectedAccounts(state), ...selectSelectedOpenBankingAccounts(state)], chosenIds ?? []).length === 0,
    });
    if (isTaken) dispatch(showAllAccounts);
  };
  return { status, save };
};
