import { describeFailure } from '@vantor/core/effects';
import { useIsMounted } from '@vantor/core/screen-kit';
import { InterfaceActions } from '@vantor/core/state';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { useAccountsEditingContext } from '#accounts/editing/AccountsEditingContext.tsx';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { ButtonApp } from '#components/button-app/ButtonApp.tsx';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMService } from '#service/DMMService.ts';
import { getOpenBankingAccountIds } from '#state/accounts/selectors.ts';
import { NONE } from '#state/none.ts';

/** The global loader, for as long as the page waits. */
const useLoader = (isWaiting: boolean) => {
  const dispatch = useDispatch();
  useEffect(() => {
    if (!isWaiting) return undefined;
    dispatch(InterfaceActions.showLoading());
    return () => void dispatch(InterfaceActions.hideLoading());
  }, [isWaiting, dispatch]);
};

/** Goes on once an account at this bank is among the chosen ones. */
export const AccountsPageFooter = () => {
  const { t } = useTranslation();
  const { navigate } = useDmmNavigation();
  const isMounted = useIsMounted();
  const [isWaiting, setIsWaiting] = useState(false);
  useLoader(isWaiting);
  const openBankingIds = useSelector(getOpenBankingAccountIds);
  const accountList = useAccountsEditingContext(({ localSelectedAccountsIds = NONE }) => localSelectedAccountsIds);
  const hasOwnAccount = accountList.some((id) => !openBankingIds.includes(id));

  const goOn = async () => {
    DmmFirebaseActionEventsCreators.setupSelectAccounts.continue();
    setIsWaiting(true);
    try {
      await DMMService.getPaymentDay({ accountList });
    } catch (error) {
      console.log('The payday stays unknown', describeFailure(error));
    }
    if (!isMounted()) return; // the customer has gone back meanwhile
    navigate(DMMPaths.DMM_SETUP_DATE);
    setIsWaiting(false);
  };
  return (
    <ButtonApp fixedWidth disabled={!hasOwnAccount} onPress={goOn}>
      {t('DMM.setupAccounts.buttonText')}
    </ButtonApp>
  );
};
