import { Box } from '@component-factory/base';
import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow } from '@vantor/core/screen-kit';
import { useCallback, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AccountsEditingContextProvider, useAccountsEditingContext } from '#accounts/editing/AccountsEditingContext.tsx';
import { DisclaimerAccountsNotSelected } from '#accounts/editing/DisclaimerAccountsNotSelected.tsx';
import { AccountsList } from '#accounts/list/AccountsList.tsx';
import { AccountsTitleInfo } from '#accounts/list/AccountsTitleInfo.tsx';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { getIsOicActive, selectAccountsToDisplayOnUpdateAccounts } from '#state/accounts/selectors.ts';
import { DMMActions } from '#state/actions.ts';
import { getSetup } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { NONE } from '#state/none.ts';
import { SetupStepHeader } from '../leaving/SetupStepHeader.tsx';
import { AccountsPageFooter } from './AccountsPageFooter.tsx';

const events = DmmFirebaseActionEventsCreators.setupSelectAccounts;

const selectHasOtherBanks = (state: DmmRootState) =>
  getIsOicActive(state) && selectAccountsToDisplayOnUpdateAccounts(state, { isOpenBankingAccount: true, hideExpiredOic: true }).length > 0;

/** The setup's later steps send what is ticked here. */
const useStoreSelection = () => {
  const dispatch = useDispatch();
  const accountIds = useAccountsEditingContext(({ localSelectedAccountsIds = NONE }) => localSelectedAccountsIds);
  useEffect(() => void dispatch(DMMActions.base.setupUpdateAccount(accountIds)), [dispatch, accountIds]);
};

const Content = () => {
  const { t } = useTranslation();
  const hasOtherBanks = useSelector(selectHasOtherBanks);
  useStoreSelection();
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <AccountsTitleInfo onPress={events.tooltip} />
      <Box styles={{ flexDirection: 'column', flexGrow: 1 }} sx={{ gap: 's8' }}>
        <AccountsList listHeaderTitle={hasOtherBanks ? t('DMM.settingsAccounts.title') : undefined} />
        {hasOtherBanks && (
          <AccountsList isOpenBanking removeBorders showOicDetail={false} listHeaderTitle={t('DMM.settingsAccounts.openBankTitle')} />
        )}
      </Box>
      <Box styles={{ flexDirection: 'column' }} sx={{ mh: 's7', mt: 's7' }}>
        <DisclaimerAccountsNotSelected />
      </Box>
      <Box sx={{ mt: 's9', mb: 's7' }}>
        <AccountsPageFooter />
      </Box>
    </ScrollView>
  );
};

/** The setup's step in which the customer chooses the accounts to analyse. */
export const AccountsPage = () => {
  const { t } = useTranslation();
  const { accountsSelected } = useSelector(getSetup);
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.setupSelectAccounts(), []));
  return (
    <ContainerWhiteGrow>
      <AccountsEditingContextProvider initialIds={accountsSelected.length > 0 ? accountsSelected : undefined}>
        <SetupStepHeader title={t('DMM.accounts.titleHeader')} events={events} />
        <Content />
      </AccountsEditingContextProvider>
    </ContainerWhiteGrow>
  );
};

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
