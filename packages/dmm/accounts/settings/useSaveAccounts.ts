import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { useRecalculation } from '#components/recalculation/useRecalculation.ts';
import { getAccountsFilteredSelected } from '#state/accounts/selectors.ts';
import { DMMActions } from '#state/actions.ts';
import { useAccountsEditingContext } from '../editing/AccountsEditingContext.tsx';

const { changeAccountsFilteredSelected } = DMMActions.accounts;

/** Has the chosen accounts analysed. The dashboard's filter goes: it may name others. */
export const useSaveAccounts = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const filter = useSelector(getAccountsFilteredSelected);
  const submitChanges = useAccountsEditingContext((value) => value.submitChanges);
  const { status, recalculate } = useRecalculation({
    success: t('DMM.dashboardChangedConfigToast.accountsChangedSuccess'),
    failure: t('DMM.errorModal.settingAccounts.title'),
    closeFailure: t('DMM.errorModal.settingAccounts.button'),
  });
  const save = async (isPreviousCycle: boolean) => {
    if (!submitChanges) return;
    dispatch(changeAccountsFilteredSelected([]));
    const end = await recalculate(() => submitChanges(isPreviousCycle));
    if (end === 'failed') dispatch(changeAccountsFilteredSelected(filter));
  };
  return { status, save };
};
