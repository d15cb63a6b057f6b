import { Box } from '@component-factory/base';
import { Exclamation } from '@component-factory/icons/aurelle';
import { useFocusEffect } from '@react-navigation/native';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { ContainerWhiteGrowSafeAreaView, useModalContext } from '@vantor/core/screen-kit';
import { noop } from 'es-toolkit';
import { useCallback, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { getIsOicActive, selectAccountsToDisplayOnUpdateAccounts } from '#state/accounts/selectors.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { NONE } from '#state/none.ts';
import { AccountsEditingContextProvider, useAccountsEditingContext } from '../editing/AccountsEditingContext.tsx';
import { DisclaimerAccountsNotSelected } from '../editing/DisclaimerAccountsNotSelected.tsx';
import { AccountsList } from '../list/AccountsList.tsx';
import { AccountsTitleInfo } from '../list/AccountsTitleInfo.tsx';
import { AccountsPageFooter } from './AccountsPageFooter.tsx';

const events = DmmFirebaseActionEventsCreators.setupSelectAccounts;

/** Milliseconds in which a pressed button settles before the host takes over. */
const SETTLING = 750;

const selectHasOtherBanks = (state: DmmRootState) =>
  getIsOicActive(state) && selectAccountsToDisplayOnUpdateAccounts(state, { isOpenBankingAccount: true, hideExpiredOic: true }).length > 0;

const Header = () => {
  const { t } = useTranslation();
  const { goBack } = useDmmNavigation();
  const { openModal, closeModal } = useModalContext();
  const stay = () => {
    events.no();
    closeModal();
  };
  const leave = () => {
    events.yes();
    setTimeout(() => NativeBridgeNavigation.goToAccountsTab().catch(noop), SETTLING);
  };
  const close = () => {
    events.close();
    openModal({
      title: t('shared.modal.exit.title'),
      icon: Exclamation.Outline,
      primaryButton: { label: t('shared.modal.exit.cancelButton'), onPress: stay },
      secondaryButton: { label: t('shared.modal.exit.confirmButton'), onPress: leave },
    });
  };
  const back = () => {
    events.back();
    goBack();
  };
  return <HeaderBase title={t('DMM.accounts.titleHeader')} iconLeft onPressLeft={back} iconRight onPressRight={close} />;
};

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
      <Box styles={{ flexDirection: 'column' }} sx={{ gap: 's8' }}>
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
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.setupSelectAccounts(), []));
  return (
    <ContainerWhiteGrowSafeAreaView>
      <AccountsEditingContextProvider>
        <Header />
        <Content />
      </AccountsEditingContextProvider>
    </ContainerWhiteGrowSafeAreaView>
  );
};

const styles = StyleSheet.create({ content: { flexGrow: 1, justifyContent: 'flex-end' } });
