import { InterfaceActions } from '@vantor/core/state';
import { describeFailure } from '@vantor/core/effects';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { ButtonApp } from '#components/button-app/ButtonApp.tsx';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMService } from '#service/DMMService.ts';
import { getOpenBankingAccountIds } from '#state/accounts/selectors.ts';
import { NONE } from '#state/none.ts';
import { useAccountsEditingContext } from '../editing/AccountsEditingContext.tsx';

/** Goes on once an account at this bank is among the chosen ones. */
export const AccountsPageFooter = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useDmmNavigation();
  const openBankingIds = useSelector(getOpenBankingAccountIds);
  const accountList = useAccountsEditingContext(({ localSelectedAccountsIds = NONE }) => localSelectedAccountsIds);
  const hasOwnAccount = accountList.some((id) => !openBankingIds.includes(id));

  const goOn = async () => {
    DmmFirebaseActionEventsCreators.setupSelectAccounts.continue();
    dispatch(InterfaceActions.showLoading());
    try {
      await DMMService.getPaymentDay({ accountList });
    } catch (error) {
      console.log('The payday stays unknown', describeFailure(error));
    }
    navigate(DMMPaths.DMM_SETUP_DATE);
    dispatch(InterfaceActions.hideLoading());
  };
  return (
    <ButtonApp fixedWidth disabled={!hasOwnAccount} onPress={goOn}>
      {t('DMM.setupAccounts.buttonText')}
    </ButtonApp>
  );
};
